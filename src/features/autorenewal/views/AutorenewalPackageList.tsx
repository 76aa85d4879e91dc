import { viewStub } from '@/components/stubs';

export const AutorenewalPackageList = viewStub('AutorenewalPackageList');
