import { screenStub } from '@/components/stubs';

export const VodazoCredit = screenStub('VodazoCredit');
