import { viewStub } from '@/components/stubs';

export const CardItemKtainment = viewStub('CardItemKtainment');
