import { viewStub } from '@/components/stubs';

export const ModalRatingComic = viewStub('ModalRatingComic');
