import { viewStub } from '@/components/stubs';

export const LinkPaymentTab = viewStub('LinkPaymentTab');
