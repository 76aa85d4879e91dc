import { viewStub } from '@/components/stubs';

export const HeaderLoyaltyStatus = viewStub('HeaderLoyaltyStatus');
