import { screenStub } from '@/components/stubs';

export const ChooseNumber = screenStub('ChooseNumber');
