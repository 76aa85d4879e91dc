import { screenStub } from '@/components/stubs';

export const ReferralEntry = screenStub('ReferralEntry');
