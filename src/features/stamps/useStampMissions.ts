import { useFocus } from '@/components';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { unasked } from '@/store/visits';
import { loadStamps } from './loadStamps';

/** For a page that pays stamps and may be the first to be shown, as when a link opens it. */
export function useStampMissions(isGuest: boolean) {
  const dispatch = useAppDispatch();
  const lacksMissions = useAppSelector(state => state.kstamp.mission.length === 0);
  useFocus(() => lacksMissions && dispatch(unasked(loadStamps(isGuest))));
}
