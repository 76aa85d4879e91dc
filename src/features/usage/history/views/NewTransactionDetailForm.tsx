import { viewStub } from '@/components/stubs';

export const NewTransactionDetailForm = viewStub('NewTransactionDetailForm');
