import { screenStub } from '@/components/stubs';

export const LoyaltyStatus = screenStub('LoyaltyStatus');
