import { viewStub } from '@/components/stubs';

export const Tab = viewStub('Tab');
