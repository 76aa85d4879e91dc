import { screenStub } from '@/components/stubs';

export const ScanBarcode = screenStub('ScanBarcode');
