import { screenStub } from '@/components/stubs';

export const DeliveryOption = screenStub('DeliveryOption');
