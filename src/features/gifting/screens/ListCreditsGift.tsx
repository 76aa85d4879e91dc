import { screenStub } from '@/components/stubs';

export const ListCreditsGift = screenStub('ListCreditsGift');
