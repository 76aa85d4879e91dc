import { viewStub } from '@/components/stubs';

export const PendingSelfPickup = viewStub('PendingSelfPickup');
