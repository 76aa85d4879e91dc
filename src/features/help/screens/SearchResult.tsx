import { screenStub } from '@/components/stubs';

export const SearchResult = screenStub('SearchResult');
