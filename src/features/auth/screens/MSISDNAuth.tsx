import { screenStub } from '@/components/stubs';

export const MSISDNAuth = screenStub('MSISDNAuth');
