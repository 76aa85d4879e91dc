import { viewStub } from '@/components/stubs';

export const ModalToppingRegionGift = viewStub('ModalToppingRegionGift');
