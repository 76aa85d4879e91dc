import { screenStub } from '@/components/stubs';

export const Entertainment = screenStub('Entertainment');
