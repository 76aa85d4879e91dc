import { screenStub } from '@/components/stubs';

export const ReferralHowToWorks = screenStub('ReferralHowToWorks');
