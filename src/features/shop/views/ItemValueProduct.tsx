import { viewStub } from '@/components/stubs';

export const ItemValueProduct = viewStub('ItemValueProduct');
