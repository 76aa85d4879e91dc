import { viewStub } from '@/components/stubs';

export const ImageSlider = viewStub('ImageSlider');
