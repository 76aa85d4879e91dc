import { viewStub } from '@/components/stubs';

export const ProductDetail = viewStub('ProductDetail');
