import { screenStub } from '@/components/stubs';

export const ChoosePackages = screenStub('ChoosePackages');
