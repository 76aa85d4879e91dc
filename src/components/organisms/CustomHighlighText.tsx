import { viewStub } from '@/components/stubs';

export const CustomHighlighText = viewStub('CustomHighlighText');
