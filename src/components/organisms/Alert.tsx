import { viewStub } from '@/components/stubs';

export const Alert = viewStub('Alert');
