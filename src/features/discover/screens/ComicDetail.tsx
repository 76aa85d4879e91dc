import { screenStub } from '@/components/stubs';

export const ComicDetail = screenStub('ComicDetail');
