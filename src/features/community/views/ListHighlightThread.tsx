import { viewStub } from '@/components/stubs';

export const ListHighlightThread = viewStub('ListHighlightThread');
