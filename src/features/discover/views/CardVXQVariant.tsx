import { viewStub } from '@/components/stubs';

export const CardVXQVariant = viewStub('CardVXQVariant');
