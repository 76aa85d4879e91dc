import { viewStub } from '@/components/stubs';

export const CardZoze = viewStub('CardZoze');
