import { viewStub } from '@/components/stubs';

export const Pressable = viewStub('Pressable');
