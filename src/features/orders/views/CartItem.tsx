import { viewStub } from '@/components/stubs';

export const CartItem = viewStub('CartItem');
