import { viewStub } from '@/components/stubs';

export const HTMLImage = viewStub('HTMLImage');
