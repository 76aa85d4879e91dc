import { screenStub } from '@/components/stubs';

export const BioskopDetail = screenStub('BioskopDetail');
