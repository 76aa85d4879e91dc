import { viewStub } from '@/components/stubs';

export const PackageDetail = viewStub('PackageDetail');
