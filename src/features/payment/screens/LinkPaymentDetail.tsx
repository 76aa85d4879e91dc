import { screenStub } from '@/components/stubs';

export const LinkPaymentDetail = screenStub('LinkPaymentDetail');
