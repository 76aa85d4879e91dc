import { viewStub } from '@/components/stubs';

export const CardPointHistory = viewStub('CardPointHistory');
