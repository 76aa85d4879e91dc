import { showPopup } from '@/components';
import { PlayerNotSetUp, type Track, type TrackPlayer } from '@/libraries';
import type { AppDispatch } from '@/store/types';
import { handleAsync } from '@/utils/values';

/** Never the same song twice in a row. */
export function queueTrack(player: TrackPlayer, track: Track) {
  if (player.getQueue().at(-1)?.id !== track.id) player.add(track);
}

export const showUnplayable = (failure: unknown) =>
  showPopup({
    cause: 'music player',
    failure,
    type: 'unknown',
    title: 'popup.title.tunevoError',
    desc: 'popup.desc.tunevoError',
  });

/** As `queueTrack`, and sets a player up that is not. Tells the user when that fails. */
export async function queueAnyhow(
  player: TrackPlayer,
  track: Track,
  { setUpPlayer, dispatch }: { setUpPlayer: () => Promise<unknown>; dispatch: AppDispatch },
) {
  try {
    queueTrack(player, track);
  } catch (failure) {
    if (!(failure instanceof PlayerNotSetUp)) throw failure;
    const [, setUpFailure] = await handleAsync(setUpPlayer());
    if (!setUpFailure) return queueTrack(player, track);
    dispatch(showUnplayable(setUpFailure));
  }
}
