import { viewStub } from '@/components/stubs';

export const PendingRegistration = viewStub('PendingRegistration');
