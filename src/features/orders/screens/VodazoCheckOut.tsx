import { screenStub } from '@/components/stubs';

export const VodazoCheckOut = screenStub('VodazoCheckOut');
