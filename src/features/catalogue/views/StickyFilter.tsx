import { viewStub } from '@/components/stubs';

export const StickyFilter = viewStub('StickyFilter');
