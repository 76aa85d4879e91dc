import { screenStub } from '@/components/stubs';

export const AutorenewalCancelSubscription = screenStub('AutorenewalCancelSubscription');
