import { screenStub } from '@/components/stubs';

export const PaymentMaintenance = screenStub('PaymentMaintenance');
