import { viewStub } from '@/components/stubs';

export const CardProfileMenuItem = viewStub('CardProfileMenuItem');
