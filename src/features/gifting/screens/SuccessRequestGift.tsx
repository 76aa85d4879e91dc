import { screenStub } from '@/components/stubs';

export const SuccessRequestGift = screenStub('SuccessRequestGift');
