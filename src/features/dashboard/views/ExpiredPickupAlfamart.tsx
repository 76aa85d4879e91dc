import { viewStub } from '@/components/stubs';

export const ExpiredPickupAlfamart = viewStub('ExpiredPickupAlfamart');
