/*
 * Exports the result of `viewStub` for this name, nothing more.
 */
import { viewStub } from '@/components/stubs';

export const HeaderPayment = viewStub('HeaderPayment');
