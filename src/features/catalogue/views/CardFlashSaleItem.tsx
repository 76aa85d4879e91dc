import { viewStub } from '@/components/stubs';

export const CardFlashSaleItem = viewStub('CardFlashSaleItem');
