import { viewStub } from '@/components/stubs';

export const HeaderPointHistory = viewStub('HeaderPointHistory');
