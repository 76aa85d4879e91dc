import { screenStub } from '@/components/stubs';

export const MyQRCode = screenStub('MyQRCode');
