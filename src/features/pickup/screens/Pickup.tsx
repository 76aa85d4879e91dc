import { screenStub } from '@/components/stubs';

export const Pickup = screenStub('Pickup');
