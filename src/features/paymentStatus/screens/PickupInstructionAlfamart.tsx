import { screenStub } from '@/components/stubs';

export const PickupInstructionAlfamart = screenStub('PickupInstructionAlfamart');
