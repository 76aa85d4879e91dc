import { screenStub } from '@/components/stubs';

export const ProfileGuest = screenStub('ProfileGuest');
