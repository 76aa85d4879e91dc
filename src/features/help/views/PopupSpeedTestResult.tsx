import { viewStub } from '@/components/stubs';

export const PopupSpeedTestResult = viewStub('PopupSpeedTestResult');
