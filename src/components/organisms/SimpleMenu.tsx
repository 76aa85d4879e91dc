import { viewStub } from '@/components/stubs';

export const SimpleMenu = viewStub('SimpleMenu');
