import { screenStub } from '@/components/stubs';

export const SocmedAuth = screenStub('SocmedAuth');
