import { viewStub } from '@/components/stubs';

export const TakePhotoSquare = viewStub('TakePhotoSquare');
