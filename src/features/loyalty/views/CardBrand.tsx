import { viewStub } from '@/components/stubs';

export const CardBrand = viewStub('CardBrand');
