import { screenStub } from '@/components/stubs';

export const AutorenewalSelectData = screenStub('AutorenewalSelectData');
