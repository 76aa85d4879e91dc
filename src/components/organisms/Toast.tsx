import { viewStub } from '@/components/stubs';

export const Toast = viewStub('Toast');
