import { screenStub } from '@/components/stubs';

export const AutorenewalSelectTopping = screenStub('AutorenewalSelectTopping');
