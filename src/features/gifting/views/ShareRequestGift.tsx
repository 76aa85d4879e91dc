import { viewStub } from '@/components/stubs';

export const ShareRequestGift = viewStub('ShareRequestGift');
