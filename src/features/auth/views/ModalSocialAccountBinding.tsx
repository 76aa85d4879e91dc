import { viewStub } from '@/components/stubs';

export const ModalSocialAccountBinding = viewStub('ModalSocialAccountBinding');
