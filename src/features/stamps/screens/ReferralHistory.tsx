import { screenStub } from '@/components/stubs';

export const ReferralHistory = screenStub('ReferralHistory');
