import { viewStub } from '@/components/stubs';

export const TransactionHistoryList = viewStub('TransactionHistoryList');
