import { viewStub } from '@/components/stubs';

export const ToastConnection = viewStub('ToastConnection');
