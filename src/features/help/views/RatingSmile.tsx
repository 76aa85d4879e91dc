import { viewStub } from '@/components/stubs';

export const RatingSmile = viewStub('RatingSmile');
