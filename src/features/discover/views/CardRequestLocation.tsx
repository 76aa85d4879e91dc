import { viewStub } from '@/components/stubs';

export const CardRequestLocation = viewStub('CardRequestLocation');
