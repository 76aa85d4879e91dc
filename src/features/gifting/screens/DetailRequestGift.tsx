import { screenStub } from '@/components/stubs';

export const DetailRequestGift = screenStub('DetailRequestGift');
