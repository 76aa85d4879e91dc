import { screenStub } from '@/components/stubs';

export const Survey = screenStub('Survey');
