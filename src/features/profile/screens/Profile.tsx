import { screenStub } from '@/components/stubs';

export const Profile = screenStub('Profile');
