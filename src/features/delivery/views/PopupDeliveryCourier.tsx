import { viewStub } from '@/components/stubs';

export const PopupDeliveryCourier = viewStub('PopupDeliveryCourier');
