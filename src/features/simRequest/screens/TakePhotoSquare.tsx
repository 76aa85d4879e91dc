import { screenStub } from '@/components/stubs';

export const TakePhotoSquare = screenStub('TakePhotoSquare');
