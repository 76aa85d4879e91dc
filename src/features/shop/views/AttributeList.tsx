import { viewStub } from '@/components/stubs';

export const AttributeList = viewStub('AttributeList');
