import { screenStub } from '@/components/stubs';

export const NetworkMenu = screenStub('NetworkMenu');
