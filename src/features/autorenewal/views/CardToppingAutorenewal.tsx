import { viewStub } from '@/components/stubs';

export const CardToppingAutorenewal = viewStub('CardToppingAutorenewal');
