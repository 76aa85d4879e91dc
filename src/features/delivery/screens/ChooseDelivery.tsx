import { screenStub } from '@/components/stubs';

export const ChooseDelivery = screenStub('ChooseDelivery');
