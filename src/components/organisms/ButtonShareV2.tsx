import { viewStub } from '@/components/stubs';

export const ButtonShareV2 = viewStub('ButtonShareV2');
