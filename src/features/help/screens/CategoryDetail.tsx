import { screenStub } from '@/components/stubs';

export const CategoryDetail = screenStub('CategoryDetail');
