import { viewStub } from '@/components/stubs';

export const CardAddOn = viewStub('CardAddOn');
