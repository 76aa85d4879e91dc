import { screenStub } from '@/components/stubs';

export const EntertainmentGuest = screenStub('EntertainmentGuest');
