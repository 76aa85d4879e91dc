import { viewStub } from '@/components/stubs';

export const CardLogistic = viewStub('CardLogistic');
