import { screenStub } from '@/components/stubs';

export const UnbindList = screenStub('UnbindList');
