import { viewStub } from '@/components/stubs';

export const ButtonDeliveryMap = viewStub('ButtonDeliveryMap');
