import { viewStub } from '@/components/stubs';

export const ShareReferral = viewStub('ShareReferral');
