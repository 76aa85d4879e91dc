import { screenStub } from '@/components/stubs';

export const AuthMenu = screenStub('AuthMenu');
