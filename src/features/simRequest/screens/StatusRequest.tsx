import { screenStub } from '@/components/stubs';

export const StatusRequest = screenStub('StatusRequest');
