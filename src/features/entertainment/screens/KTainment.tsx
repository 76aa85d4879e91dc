import { screenStub } from '@/components/stubs';

export const KTainment = screenStub('KTainment');
