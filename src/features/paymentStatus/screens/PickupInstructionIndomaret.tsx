import { screenStub } from '@/components/stubs';

export const PickupInstructionIndomaret = screenStub('PickupInstructionIndomaret');
