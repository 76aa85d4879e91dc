import { viewStub } from '@/components/stubs';

export const ProfileAddressForm = viewStub('ProfileAddressForm');
