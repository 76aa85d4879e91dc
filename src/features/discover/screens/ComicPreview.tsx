import { screenStub } from '@/components/stubs';

export const ComicPreview = screenStub('ComicPreview');
