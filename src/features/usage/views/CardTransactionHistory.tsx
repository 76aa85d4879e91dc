/*
 * Builds the `CardTransactionHistory` view from its name through `viewStub`.
 */
import { viewStub } from '@/components/stubs';

export const CardTransactionHistory = viewStub('CardTransactionHistory');
