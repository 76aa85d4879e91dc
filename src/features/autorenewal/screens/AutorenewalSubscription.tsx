import { screenStub } from '@/components/stubs';

export const AutorenewalSubscription = screenStub('AutorenewalSubscription');
