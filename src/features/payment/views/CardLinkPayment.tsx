import { viewStub } from '@/components/stubs';

export const CardLinkPayment = viewStub('CardLinkPayment');
