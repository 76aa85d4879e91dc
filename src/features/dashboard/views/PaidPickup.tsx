import { viewStub } from '@/components/stubs';

export const PaidPickup = viewStub('PaidPickup');
