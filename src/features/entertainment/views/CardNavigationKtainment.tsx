import { viewStub } from '@/components/stubs';

export const CardNavigationKtainment = viewStub('CardNavigationKtainment');
