import { screenStub } from '@/components/stubs';

export const SearchAddress = screenStub('SearchAddress');
