import { viewStub } from '@/components/stubs';

export const PaymentLoading = viewStub('PaymentLoading');
