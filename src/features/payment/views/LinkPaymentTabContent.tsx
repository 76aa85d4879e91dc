import { viewStub } from '@/components/stubs';

export const LinkPaymentTabContent = viewStub('LinkPaymentTabContent');
