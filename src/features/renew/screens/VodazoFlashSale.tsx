import { screenStub } from '@/components/stubs';

export const VodazoFlashSale = screenStub('VodazoFlashSale');
