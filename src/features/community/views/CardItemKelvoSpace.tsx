import { viewStub } from '@/components/stubs';

export const CardItemKelvoSpace = viewStub('CardItemKelvoSpace');
