import { viewStub } from '@/components/stubs';

export const BadgeLoyaltyStatus = viewStub('BadgeLoyaltyStatus');
