import { viewStub } from '@/components/stubs';

export const ModalInputMerchantCode = viewStub('ModalInputMerchantCode');
