import { screenStub } from '@/components/stubs';

export const UnbindOTP = screenStub('UnbindOTP');
