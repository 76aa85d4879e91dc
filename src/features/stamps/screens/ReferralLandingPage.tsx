import { screenStub } from '@/components/stubs';

export const ReferralLandingPage = screenStub('ReferralLandingPage');
