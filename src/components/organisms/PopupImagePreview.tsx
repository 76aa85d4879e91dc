import { viewStub } from '@/components/stubs';

export const PopupImagePreview = viewStub('PopupImagePreview');
