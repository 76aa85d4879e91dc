import { screenStub } from '@/components/stubs';

export const KTainmentGuest = screenStub('KTainmentGuest');
