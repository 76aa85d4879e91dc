import { viewStub } from '@/components/stubs';

export const ProgressBar = viewStub('ProgressBar');
