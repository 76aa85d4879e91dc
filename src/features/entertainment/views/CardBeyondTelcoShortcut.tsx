import { viewStub } from '@/components/stubs';

export const CardBeyondTelcoShortcut = viewStub('CardBeyondTelcoShortcut');
