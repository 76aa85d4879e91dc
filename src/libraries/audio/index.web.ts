// Setting: `{ isBroken: true }`. Controls: `isSetUp`, `position`, `seekTo`, `breakOff`, as when a stream fails, and `stop`,
// as from outside the app.
import { offerControls, standInSetting } from '../standIn';
import type * as Phone from './index';
import { createQueue } from './queue';

const setting = standInSetting<{ isBroken?: boolean }>('audio') ?? {};
let element: HTMLAudioElement | undefined;

/**
 * An audio element gives NaN as its duration until the metadata is there, and Infinity for an
 * endless stream. Both become 0, which the queue's `seekTo` takes as a length not yet known.
 */
const secondsOf = (value = 0) => (Number.isFinite(value) ? value : 0);

const { player: trackPlayer, hear } = createQueue({
  isSetUp: () => element !== undefined,
  load(track) {
    if (element) element.src = track.url;
  },
  // Taking away the address alone would leave the old sound loaded; `load()` makes the element let
  // go of it.
  empty() {
    element?.pause();
    element?.removeAttribute('src');
    element?.load();
  },
  play() {
    // Another command may overtake it, which is no failure.
    element?.play().catch(({ name, message }: Error) => name !== 'AbortError' && hear.failed(message));
  },
  pause: () => element?.pause(),
  seekTo(seconds) {
    if (element) element.currentTime = seconds;
  },
  getProgress: () => ({
    position: secondsOf(element?.currentTime),
    duration: secondsOf(element?.duration),
    buffered: element?.buffered.length ? element.buffered.end(element.buffered.length - 1) : 0,
  }),
});
export { trackPlayer };

offerControls('audio', {
  isSetUp: () => element !== undefined,
  position: () => trackPlayer.getProgress().position,
  seekTo: trackPlayer.seekTo,
  stop: hear.remoteStop,
  // The browser's own pause event comes later, when `hear.failed` has already turned the state to
  // "paused", so it changes nothing.
  breakOff() {
    element?.pause();
    hear.failed('The stream broke off');
  },
});

export const setUpPlayer: typeof Phone.setUpPlayer = async () => {
  if (setting.isBroken) throw new Error('The player cannot be set up');
  // A second call keeps the element and its track. `element` is set last, so `isSetUp` turns true
  // only with the handlers in place.
  if (element) return;
  const opened = new Audio();
  // An event may be older than the last command.
  opened.onplaying = () => opened.paused || hear.playing();
  opened.onwaiting = hear.waiting;
  // A pause event also comes at a track's natural end; without the `ended` check it would show
  // "paused" just before `hear.ended`.
  opened.onpause = () => opened.paused && !opened.ended && hear.paused();
  opened.onended = hear.ended;
  opened.onerror = () => hear.failed(opened.error?.message || 'The track cannot be played');
  element = opened;
};

export const pausePlayer: typeof Phone.pausePlayer = async () => trackPlayer.pause();

export const resetPlayer: typeof Phone.resetPlayer = async () => trackPlayer.reset();
