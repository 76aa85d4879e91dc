import { screenStub } from '@/components/stubs';

export const BrandList = screenStub('BrandList');
