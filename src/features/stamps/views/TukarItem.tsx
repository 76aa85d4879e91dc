import { viewStub } from '@/components/stubs';

export const TukarItem = viewStub('TukarItem');
