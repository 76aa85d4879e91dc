import { viewStub } from '@/components/stubs';

export const CartItemHeader = viewStub('CartItemHeader');
