import { viewStub } from '@/components/stubs';

export const AutorenewalModalToppingList = viewStub('AutorenewalModalToppingList');
