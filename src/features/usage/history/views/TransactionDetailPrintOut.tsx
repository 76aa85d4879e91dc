import { viewStub } from '@/components/stubs';

export const TransactionDetailPrintOut = viewStub('TransactionDetailPrintOut');
