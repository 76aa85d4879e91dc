import { viewStub } from '@/components/stubs';

export const ModalSoldOutFlashSale = viewStub('ModalSoldOutFlashSale');
