import { viewStub } from '@/components/stubs';

export const PopupMissionKstamp = viewStub('PopupMissionKstamp');
