import { viewStub } from '@/components/stubs';

export const ModalWebView = viewStub('ModalWebView');
