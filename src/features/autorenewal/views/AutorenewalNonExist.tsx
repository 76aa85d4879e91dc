import { viewStub } from '@/components/stubs';

export const AutorenewalNonExist = viewStub('AutorenewalNonExist');
