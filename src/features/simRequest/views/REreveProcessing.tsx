import { viewStub } from '@/components/stubs';

export const REreveProcessing = viewStub('REreveProcessing');
