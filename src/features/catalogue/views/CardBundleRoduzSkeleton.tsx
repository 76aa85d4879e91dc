import { viewStub } from '@/components/stubs';

export const CardBundleRoduzSkeleton = viewStub('CardBundleRoduzSkeleton');
