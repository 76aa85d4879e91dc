import { viewStub } from '@/components/stubs';

export const BubbleChat = viewStub('BubbleChat');
