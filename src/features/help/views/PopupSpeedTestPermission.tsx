import { viewStub } from '@/components/stubs';

export const PopupSpeedTestPermission = viewStub('PopupSpeedTestPermission');
