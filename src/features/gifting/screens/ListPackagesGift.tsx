import { screenStub } from '@/components/stubs';

export const ListPackagesGift = screenStub('ListPackagesGift');
