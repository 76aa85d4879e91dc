import { screenStub } from '@/components/stubs';

export const Topic = screenStub('Topic');
