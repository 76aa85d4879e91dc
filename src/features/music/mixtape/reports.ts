import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { slashedStamp } from '@/analytics/stamps';
import type { MixtapePlaylist } from '@/store/slices/mixtape';

type Press = { isGuest: boolean; isFull: boolean; playlistId?: string | number; title: string };

/** A guest reports no pause. */
export function reportPress(type: 'play' | 'pause' | 'link', { isGuest, isFull, playlistId, title }: Press) {
  const song = { song_id: playlistId, song_title: title, timestamp: slashedStamp() };
  if (!isGuest) {
    const press = { ...song, type, typeMixtape: isFull ? 'full' : 'fill' };
    insider.onPressMixtapeClick(press);
    Analytic.onPressMixtapeClick(press);
  } else if (type === 'play') {
    insider.onMixtapePlayClickKtainmentGM(song);
    Analytic.onMixtapePlayClickKtainmentGM(song);
  }
}

export function reportLockedSide() {
  insider.onMixtapePlayClickKtainmentGM();
  Analytic.onMixtapePlayClickKtainmentGM();
}

export function reportSide(
  side: string,
  { playlistTitle }: MixtapePlaylist,
  userId: string | number,
  isGuest: boolean,
) {
  const choice = { side, side_title: playlistTitle, timestamp: slashedStamp() };
  if (side === 'B') {
    insider.onMixtapeSideBClickKtainmentGM(choice);
    Analytic.onMixtapeSideBClickKtainmentGM(choice);
  }
  if (!isGuest) Analytic.onPressMixtapeClickPlaylist(choice);
  insider.onClickMusic({ userId, side });
}
