import { viewStub } from '@/components/stubs';

export const CardBundleLBO = viewStub('CardBundleLBO');
