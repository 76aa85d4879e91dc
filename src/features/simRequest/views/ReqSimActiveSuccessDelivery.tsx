import { viewStub } from '@/components/stubs';

export const ReqSimActiveSuccessDelivery = viewStub('ReqSimActiveSuccessDelivery');
