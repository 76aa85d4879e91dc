import { viewStub } from '@/components/stubs';

export const AutorenewalToppingList = viewStub('AutorenewalToppingList');
