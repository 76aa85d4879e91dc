import { viewStub } from '@/components/stubs';

export const CardProfileKelvoSpace = viewStub('CardProfileKelvoSpace');
