import { viewStub } from '@/components/stubs';

export const ModalFirstTimeOTP = viewStub('ModalFirstTimeOTP');
