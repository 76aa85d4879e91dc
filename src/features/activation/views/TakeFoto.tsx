import { viewStub } from '@/components/stubs';

export const TakeFoto = viewStub('TakeFoto');
