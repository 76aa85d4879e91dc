import { viewStub } from '@/components/stubs';

export const HeaderTitle = viewStub('HeaderTitle');
