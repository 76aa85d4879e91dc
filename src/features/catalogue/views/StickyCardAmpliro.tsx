import { viewStub } from '@/components/stubs';

export const StickyCardAmpliro = viewStub('StickyCardAmpliro');
