import { screenStub } from '@/components/stubs';

export const LocationBasedPromotion = screenStub('LocationBasedPromotion');
