import { viewStub } from '@/components/stubs';

export const PopupNonTelcoVariant = viewStub('PopupNonTelcoVariant');
