import { screenStub } from '@/components/stubs';

export const EditProfile = screenStub('EditProfile');
