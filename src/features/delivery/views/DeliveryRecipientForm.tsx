import { viewStub } from '@/components/stubs';

export const DeliveryRecipientForm = viewStub('DeliveryRecipientForm');
