import { viewStub } from '@/components/stubs';

export const ModalMovieSummary = viewStub('ModalMovieSummary');
