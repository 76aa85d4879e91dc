import { viewStub } from '@/components/stubs';

export const FlatListCarousel = viewStub('FlatListCarousel');
