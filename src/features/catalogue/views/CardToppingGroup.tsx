import { viewStub } from '@/components/stubs';

export const CardToppingGroup = viewStub('CardToppingGroup');
