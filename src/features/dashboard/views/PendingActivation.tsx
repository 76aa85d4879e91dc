import { viewStub } from '@/components/stubs';

export const PendingActivation = viewStub('PendingActivation');
