import { viewStub } from '@/components/stubs';

export const VerticalAnimator = viewStub('VerticalAnimator');
