import { viewStub } from '@/components/stubs';

export const CardHighlightThread = viewStub('CardHighlightThread');
