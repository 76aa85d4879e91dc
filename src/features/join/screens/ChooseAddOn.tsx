import { screenStub } from '@/components/stubs';

export const ChooseAddOn = screenStub('ChooseAddOn');
