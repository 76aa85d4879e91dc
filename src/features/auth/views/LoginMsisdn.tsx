import { viewStub } from '@/components/stubs';

export const LoginMsisdn = viewStub('LoginMsisdn');
