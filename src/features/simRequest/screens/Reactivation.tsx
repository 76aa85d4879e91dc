import { screenStub } from '@/components/stubs';

export const Reactivation = screenStub('Reactivation');
