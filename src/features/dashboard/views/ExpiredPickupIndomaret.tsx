import { viewStub } from '@/components/stubs';

export const ExpiredPickupIndomaret = viewStub('ExpiredPickupIndomaret');
