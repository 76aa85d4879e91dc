import { screenStub } from '@/components/stubs';

export const TransactionDetail = screenStub('TransactionDetail');
