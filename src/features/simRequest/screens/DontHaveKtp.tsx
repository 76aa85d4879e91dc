import { screenStub } from '@/components/stubs';

export const DontHaveKtp = screenStub('DontHaveKtp');
