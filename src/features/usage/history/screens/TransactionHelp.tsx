import { screenStub } from '@/components/stubs';

export const TransactionHelp = screenStub('TransactionHelp');
