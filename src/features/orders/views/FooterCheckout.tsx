import { viewStub } from '@/components/stubs';

export const FooterCheckout = viewStub('FooterCheckout');
