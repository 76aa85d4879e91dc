import { viewStub } from '@/components/stubs';

export const ButtonRedeem = viewStub('ButtonRedeem');
