import { viewStub } from '@/components/stubs';

export const ModalWelcomeMovie = viewStub('ModalWelcomeMovie');
