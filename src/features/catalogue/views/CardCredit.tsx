import { viewStub } from '@/components/stubs';

export const CardCredit = viewStub('CardCredit');
