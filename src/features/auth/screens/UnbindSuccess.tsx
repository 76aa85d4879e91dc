import { screenStub } from '@/components/stubs';

export const UnbindSuccess = screenStub('UnbindSuccess');
