import { viewStub } from '@/components/stubs';

export const ListTopping = viewStub('ListTopping');
