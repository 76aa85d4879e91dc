import { screenStub } from '@/components/stubs';

export const ScanQRMerchant = screenStub('ScanQRMerchant');
