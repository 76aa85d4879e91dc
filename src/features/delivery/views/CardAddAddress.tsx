import { viewStub } from '@/components/stubs';

export const CardAddAddress = viewStub('CardAddAddress');
