import { viewStub } from '@/components/stubs';

export const CardItemCart = viewStub('CardItemCart');
