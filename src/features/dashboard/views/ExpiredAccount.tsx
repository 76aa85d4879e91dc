import { viewStub } from '@/components/stubs';

export const ExpiredAccount = viewStub('ExpiredAccount');
