/*
 * Exports what `viewStub` returns when given this name.
 */
import { viewStub } from '@/components/stubs';

export const PaymentList = viewStub('PaymentList');
