import { screenStub } from '@/components/stubs';

export const RequestDocument = screenStub('RequestDocument');
