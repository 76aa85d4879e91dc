import { screenStub } from '@/components/stubs';

export const AutorenewalPackageDetail = screenStub('AutorenewalPackageDetail');
