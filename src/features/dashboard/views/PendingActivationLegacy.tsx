import { viewStub } from '@/components/stubs';

export const PendingActivationLegacy = viewStub('PendingActivationLegacy');
