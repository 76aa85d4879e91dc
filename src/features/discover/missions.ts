import { useRef } from 'react';
import { showFailure } from '@/components';
import { earnStamps } from '@/features/stamps/earnStamps';
import {
  getMissionByCategory,
  isCompletedMission,
  missionCategories,
  type MissionCode,
} from '@/features/stamps/missions';
import { useAppSelector } from '@/store/hooks';
import type { ContentId } from '@/store/slices/news';
import type { Thunk } from '@/store/types';
import { TRIGGER_SUBMIT_MISSION } from '@/utils/constants';

/** What a deed pays, and whether its whole category is done for now. */
export function useMission(appCode: MissionCode) {
  const missions = useAppSelector(state => state.kstamp.mission);
  const mission = getMissionByCategory({ data: missions, category: missionCategories[appCode], appCode });
  return { amount: mission.selectedMission?.amount ?? 0, isCompleted: isCompletedMission(mission) };
}

/**
 * For a reading that the server has not counted. Nobody has asked for that, so only who has read for its stamps is told, and
 * only once.
 */
export function useUncounted(appCode: MissionCode) {
  const { amount, isCompleted } = useMission(appCode);
  const told = useRef(new Set<ContentId>());
  return (id: ContentId, isDue: boolean, failure: unknown): Thunk =>
    async dispatch => {
      if (!isDue || isCompleted || amount === 0 || told.current.has(id)) return;
      told.current.add(id);
      dispatch(showFailure('reading to the end', failure));
    };
}

type Deed = Parameters<typeof earnStamps>[0] & {
  /** Tells the server of the deed. It resolves with the trigger once the server has counted it. */
  count: Thunk<unknown>;
};

/** Answers whether stamps were earned. Rejects only when the deed itself was not counted. */
export const earnByDeed =
  ({ count, ...deed }: Deed): Thunk<boolean> =>
  async dispatch =>
    (await dispatch(count)) === TRIGGER_SUBMIT_MISSION && dispatch(earnStamps(deed));
