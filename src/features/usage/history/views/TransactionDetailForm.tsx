import { viewStub } from '@/components/stubs';

export const TransactionDetailForm = viewStub('TransactionDetailForm');
