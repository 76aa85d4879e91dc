import { screenStub } from '@/components/stubs';

export const SearchAddressGosend = screenStub('SearchAddressGosend');
