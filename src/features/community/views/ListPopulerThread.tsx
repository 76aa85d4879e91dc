import { viewStub } from '@/components/stubs';

export const ListPopulerThread = viewStub('ListPopulerThread');
