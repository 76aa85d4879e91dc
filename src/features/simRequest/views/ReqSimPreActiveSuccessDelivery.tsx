import { viewStub } from '@/components/stubs';

export const ReqSimPreActiveSuccessDelivery = viewStub('ReqSimPreActiveSuccessDelivery');
