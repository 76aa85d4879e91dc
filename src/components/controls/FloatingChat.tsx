import { viewStub } from '@/components/stubs';

export const FloatingChat = viewStub('FloatingChat');
