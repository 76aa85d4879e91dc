import { viewStub } from '@/components/stubs';

export const DeliveryAddressForm = viewStub('DeliveryAddressForm');
