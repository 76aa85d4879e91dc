import { viewStub } from '@/components/stubs';

export const Image = viewStub('Image');
