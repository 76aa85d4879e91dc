import { viewStub } from '@/components/stubs';

export const CardComic = viewStub('CardComic');
