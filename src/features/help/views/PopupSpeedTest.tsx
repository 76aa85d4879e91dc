import { viewStub } from '@/components/stubs';

export const PopupSpeedTest = viewStub('PopupSpeedTest');
