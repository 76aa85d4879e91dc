import { viewStub } from '@/components/stubs';

export const NewTransactionDetailItem = viewStub('NewTransactionDetailItem');
