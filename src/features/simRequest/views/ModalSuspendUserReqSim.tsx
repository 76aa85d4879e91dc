import { viewStub } from '@/components/stubs';

export const ModalSuspendUserReqSim = viewStub('ModalSuspendUserReqSim');
