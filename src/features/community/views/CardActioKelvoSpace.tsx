import { viewStub } from '@/components/stubs';

export const CardActioKelvoSpace = viewStub('CardActioKelvoSpace');
