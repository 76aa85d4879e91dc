import { viewStub } from '@/components/stubs';

export const MaxRequestNewSIM = viewStub('MaxRequestNewSIM');
