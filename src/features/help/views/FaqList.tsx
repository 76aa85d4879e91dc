import { viewStub } from '@/components/stubs';

export const FaqList = viewStub('FaqList');
