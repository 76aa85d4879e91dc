import { viewStub } from '@/components/stubs';

export const CardComponent = viewStub('CardComponent');
