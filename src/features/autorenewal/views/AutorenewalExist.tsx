import { viewStub } from '@/components/stubs';

export const AutorenewalExist = viewStub('AutorenewalExist');
