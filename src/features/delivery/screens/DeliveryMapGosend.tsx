import { screenStub } from '@/components/stubs';

export const DeliveryMapGosend = screenStub('DeliveryMapGosend');
