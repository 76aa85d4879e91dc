import { screenStub } from '@/components/stubs';

export const DetailBrand = screenStub('DetailBrand');
