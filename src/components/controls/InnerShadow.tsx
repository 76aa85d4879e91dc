import { viewStub } from '@/components/stubs';

export const InnerShadow = viewStub('InnerShadow');
