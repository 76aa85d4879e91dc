import { viewStub } from '@/components/stubs';

export const VideoBanner = viewStub('VideoBanner');
