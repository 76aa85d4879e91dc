import { screenStub } from '@/components/stubs';

export const RatingQrv = screenStub('RatingQrv');
