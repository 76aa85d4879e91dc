import { viewStub } from '@/components/stubs';

export const ProductDetailModal = viewStub('ProductDetailModal');
