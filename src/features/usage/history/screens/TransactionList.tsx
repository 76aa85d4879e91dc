import { screenStub } from '@/components/stubs';

export const TransactionList = screenStub('TransactionList');
