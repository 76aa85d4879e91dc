import { viewStub } from '@/components/stubs';

export const BundleList = viewStub('BundleList');
