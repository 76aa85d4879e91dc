import { screenStub } from '@/components/stubs';

export const KelvoSpaceGuest = screenStub('KelvoSpaceGuest');
