import { viewStub } from '@/components/stubs';

export const TabKtainment = viewStub('TabKtainment');
