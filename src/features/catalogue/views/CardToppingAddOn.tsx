import { viewStub } from '@/components/stubs';

export const CardToppingAddOn = viewStub('CardToppingAddOn');
