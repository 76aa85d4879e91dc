import { viewStub } from '@/components/stubs';

export const FeatureList = viewStub('FeatureList');
