import { screenStub } from '@/components/stubs';

export const LinkPayment = screenStub('LinkPayment');
