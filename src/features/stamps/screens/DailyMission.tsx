import { screenStub } from '@/components/stubs';

export const DailyMission = screenStub('DailyMission');
