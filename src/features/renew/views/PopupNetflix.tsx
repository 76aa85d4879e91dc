import { viewStub } from '@/components/stubs';

export const PopupNetflix = viewStub('PopupNetflix');
