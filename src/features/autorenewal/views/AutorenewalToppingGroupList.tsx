import { viewStub } from '@/components/stubs';

export const AutorenewalToppingGroupList = viewStub('AutorenewalToppingGroupList');
