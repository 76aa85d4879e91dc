import { viewStub } from '@/components/stubs';

export const CardSendAndRequestGift = viewStub('CardSendAndRequestGift');
