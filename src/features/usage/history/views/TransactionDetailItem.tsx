import { viewStub } from '@/components/stubs';

export const TransactionDetailItem = viewStub('TransactionDetailItem');
