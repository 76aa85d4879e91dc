import { screenStub } from '@/components/stubs';

export const REreveConfirmation = screenStub('REreveConfirmation');
