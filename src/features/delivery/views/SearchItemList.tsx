import { viewStub } from '@/components/stubs';

export const SearchItemList = viewStub('SearchItemList');
