import { viewStub } from '@/components/stubs';

export const DefaultInsight = viewStub('DefaultInsight');
