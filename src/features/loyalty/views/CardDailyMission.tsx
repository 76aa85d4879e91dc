/*
 * Creates the `CardDailyMission` export through `viewStub`, with no markup here.
 */
import { viewStub } from '@/components/stubs';

export const CardDailyMission = viewStub('CardDailyMission');
