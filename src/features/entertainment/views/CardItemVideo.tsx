import { viewStub } from '@/components/stubs';

export const CardItemVideo = viewStub('CardItemVideo');
