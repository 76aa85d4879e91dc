import { viewStub } from '@/components/stubs';

export const ProfileMenuItem = viewStub('ProfileMenuItem');
