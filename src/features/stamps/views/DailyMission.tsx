import { viewStub } from '@/components/stubs';

export const DailyMission = viewStub('DailyMission');
