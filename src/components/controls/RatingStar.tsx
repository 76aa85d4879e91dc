import { viewStub } from '@/components/stubs';

export const RatingStar = viewStub('RatingStar');
