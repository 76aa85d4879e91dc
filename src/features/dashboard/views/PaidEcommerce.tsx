import { viewStub } from '@/components/stubs';

export const PaidEcommerce = viewStub('PaidEcommerce');
