import { screenStub } from '@/components/stubs';

export const ChooseFlashSale = screenStub('ChooseFlashSale');
