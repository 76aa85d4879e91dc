/*
 * Reports mixtape playback, playlist presses and finished songs. A press is turned into an event
 * name by mixtapeEvent, which is exported so the naming can be reused without sending. The finish
 * handlers rename their input to song_ keys before sending.
 */
import { inProduction } from '../guards';
import { asText, type Fields } from '../params';
import { event, send } from './rows';

export type MixtapePress = Fields<'song_id' | 'song_title' | 'timestamp'> & { type: string; typeMixtape?: string };

const CONTROLS = new Map([
  ['play', 'MixtapePlay_click'],
  ['pause', 'MixtapePause_click'],
  ['link', 'MixtapeProvider_click'],
]);

/**
 * Type 'play' with typeMixtape 'fill' gives KT_MixtapePlay_click; with another typeMixtape, or
 * none, it gives KTPlay_MixtapePlay_click. A type outside CONTROLS gives pause_music_click
 * whatever typeMixtape is.
 */
export function mixtapeEvent({ type, typeMixtape }: MixtapePress) {
  const control = CONTROLS.get(type);
  return control ? `${typeMixtape === 'fill' ? 'KT' : 'KTPlay'}_${control}` : 'pause_music_click';
}

export const analyticMixtape = {
  TNXDuration: inProduction(({ duration }: Fields<'duration'>) =>
    send('KTPlay_Mixtape_finish', undefined, { song_duration: duration }),
  ),
  TNXSongTitle: inProduction(({ title, playlistId }: Fields<'title' | 'playlistId'>) =>
    send('KTPlay_MixtapeSong_finish', undefined, { song_title: title, song_playlist: playlistId }),
  ),
  onLoadKTTabPlay: event('KT_TabPlay', 'KT_TabPlay'),
  onPressMixtapeClick: inProduction((press: MixtapePress) => {
    const { song_id, timestamp, song_title } = press;
    // A play press sends two events: this bare one first, then the prefixed one with song details.
    if (press.type === 'play') send('MixtapePlay_click');
    send(mixtapeEvent(press), 'KTainment', { song_id, timestamp, song_title });
  }),
  onPressMixtapeClickPlaylist: inProduction((playlist: Fields<'side' | 'side_title' | 'timestamp'>) => {
    // 'B' and 'b' both match; other values count as side A.
    const isSideB = asText(playlist.side).toLowerCase() === 'b';
    send(isSideB ? 'KTPlay_MixtapeSideB_click' : 'KTPlay_MixtapeSideA_click', 'KTainment_Play', playlist);
  }),
  onPressSeePlaylistOnKTainment: event('KT_Mixtape_seeAll', 'DS_TabKtainment'),
};
