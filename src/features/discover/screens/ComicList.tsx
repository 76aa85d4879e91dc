import { screenStub } from '@/components/stubs';

export const ComicList = screenStub('ComicList');
