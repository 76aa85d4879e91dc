import { screenStub } from '@/components/stubs';

export const ScanKTP = screenStub('ScanKTP');
