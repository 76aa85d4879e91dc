import { viewStub } from '@/components/stubs';

export const ButtonShare = viewStub('ButtonShare');
