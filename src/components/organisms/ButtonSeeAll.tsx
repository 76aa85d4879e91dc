import { viewStub } from '@/components/stubs';

export const ButtonSeeAll = viewStub('ButtonSeeAll');
