import { screenStub } from '@/components/stubs';

export const FaqDetail = screenStub('FaqDetail');
