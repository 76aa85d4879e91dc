import { logFailure, showFailure } from '@/components';
import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import { type PlayerEvent, type Track, type TrackPlayer } from '@/libraries';
import { clearDeeplinkUrl } from '@/store/slices/deeplink';
import { clearTrackData, setSelectedPlaylist, type MixtapePlaylist } from '@/store/slices/mixtape';
import { setPodcastRunning } from '@/store/slices/podcast';
import type { PlainAction } from '@/store/createSlice';
import type { AppDispatch, AppStore, Thunk } from '@/store/types';
import { unasked, withVisit } from '@/store/visits';
import { getParamsFromLinking } from '@/utils/links';
import { getStatusGuestMode } from '@/utils/orderStatus';
import { handleAsync } from '@/utils/values';
import { ensureSetting } from '../setting';
import { getMixTapeSetting } from './actions';
import { changesBetween } from './changes';
import type { Clock } from '../clock';
import { createListening } from './listening';
import { earnSide } from './mission';
import { reportLockedSide, reportPress, reportSide } from './reports';
import { chosenSide, sideNamed } from './side';
import { queueAnyhow, queueTrack, showUnplayable } from '../queueing';
import { createSupply, rememberSong, streamOf, type Supply } from './supply';
import { createWatched } from '../watched';

interface Parts {
  player: TrackPlayer;
  clock: Clock;
  store: AppStore;
  setUpPlayer: () => Promise<unknown>;
  /** For the full player, not the card. */
  isFull: boolean;
  /** Puts the first song on before anybody presses play. */
  queuesAhead: boolean;
}

/** Plays the mixtape's sides. It needs no screen: `start` and `end` are its life, `view` and `heard` what it shows. */
export function createMixtape({ player, clock, store, setUpPlayer, isFull, queuesAhead }: Parts) {
  const known = store.getState().mixtape;
  const view = createWatched({
    playlistSide: known.selectedPlaylist,
    loading: false,
    loadingPlaylist: known.songListA.length + known.songListB.length === 0,
    /** The songs did not come. The next press asks for them again. */
    error: false,
  });
  const listening = createListening({ player, clock, store, isFull });
  const { getState } = store;

  let isHere = false;
  let leave: (() => void)[] = [];
  let seen = getState();
  /** The current side's songs. Each switch makes a new one, so whatever still works for an old one has gone stale. */
  let supply: Supply | undefined;
  let starting: Supply | undefined;
  let isBeginning = false;
  let isMissionDue = false;
  let playing: Track | undefined;
  let fetchingFor: Supply | undefined;
  let hasBrokenOff = false;
  let brokenSong: Track['id'] | undefined;

  const dispatch = ((step: Thunk<unknown> | PlainAction) =>
    store.dispatch(typeof step === 'function' ? withVisit({ isHere: () => isHere }, step) : step)) as AppDispatch;
  const show = (change: Partial<ReturnType<typeof view.get>>) => view.set({ ...view.get(), ...change });
  const isGuest = () => getStatusGuestMode(getState().profile);
  const isStale = (mine: Supply) => !isHere || mine !== supply;
  const isPodcastOn = () => getState().podcast.podcastRunning;
  const isSounding = () => player.getState() === 'playing' || player.getState() === 'buffering';

  function report(type: 'play' | 'pause' | 'link') {
    const title = getState().mixtape.songDetail?.songTitle ?? '';
    reportPress(type, { isGuest: isGuest(), isFull, playlistId: supply?.side.playlistId, title });
  }

  function empty() {
    playing = undefined;
    hasBrokenOff = false;
    supply?.take();
    player.reset();
    listening.heard.rewind();
  }

  /** A podcast's page may still be open beneath. It must have let go before the player is emptied. */
  function takePlayer() {
    if (!isPodcastOn()) return;
    dispatch(setPodcastRunning(false));
    empty();
  }

  /** Without its next song the music ends, but not before the one that plays has ended. The next press tries again. */
  async function prepare(mine: Supply) {
    const [, failure] = await handleAsync(mine.prepare());
    if (!failure || isStale(mine)) return;
    logFailure(failure);
    if (!player.getActiveTrack()) empty();
  }

  async function gather(mine: Supply) {
    show({ loading: true, loadingPlaylist: mine.getSongs().length === 0, error: false });
    const hasSongs = await mine.loadSongs();
    if (isStale(mine)) return;
    show({ loadingPlaylist: false, error: !hasSongs });
    if (hasSongs) {
      await mine.resume();
      await prepare(mine);
    }
    if (!isStale(mine)) show({ loading: false });
  }

  /** Keeps one song ahead. When the music has run out meanwhile, it goes on. */
  async function queueNext(mine: Supply) {
    if (fetchingFor === mine) return;
    const last = player.getQueue().at(-1);
    fetchingFor = mine;
    await prepare(mine);
    if (fetchingFor === mine) fetchingFor = undefined;
    if (isStale(mine)) return;
    const track = mine.take();
    // Somebody else has emptied the player meanwhile.
    if (player.getQueue().at(-1) !== last) return;
    const hasRunOut = player.getState() === 'stopped' && !player.getActiveTrack();
    if (track) queueTrack(player, track);
    if (!hasRunOut) return;
    if (track) player.play();
    else empty();
  }

  function breakOff(side: string) {
    const song = player.getActiveTrack()?.id;
    // Nobody would get beyond a song that is broken for good.
    if (song !== undefined && song === brokenSong && getState().setting.isConnected) void rememberSong(side, song);
    brokenSong = song;
    hasBrokenOff = true;
  }

  function hear(event: PlayerEvent) {
    if (!supply || isPodcastOn()) return;
    if (event.type === 'finishing') {
      listening.measure();
    } else if (event.type === 'track' || event.type === 'ended') {
      listening.finish(playing, supply);
      playing = player.getActiveTrack();
      void queueNext(supply);
    } else if (event.type === 'error') {
      breakOff(supply.name);
      if (event.isUnheard) dispatch(showUnplayable(event.message));
    } else if (event.type === 'remoteStop') {
      listening.measure();
      listening.notify(playing);
      listening.heard.rewind();
    } else if (event.type === 'state') {
      listening.follow(event.state === 'playing');
      if (event.state === 'none') playing = undefined;
      if (event.state !== 'playing') return;
      listening.announce(supply.name);
      if (isMissionDue) void dispatch(earnSide(supply.name));
      isMissionDue = false;
    }
  }

  /** The address of a song that broke off may have run out, so it is asked for anew. */
  function startAnew({ side }: Supply) {
    empty();
    return (supply = createSupply(side, { dispatch, getState }));
  }

  async function play(mine: Supply) {
    if (!player.getActiveTrack() && !mine.isPrepared()) await gather(mine);
    if (isStale(mine)) return;
    const track = player.getActiveTrack() ? undefined : mine.take();
    if (track) await queueAnyhow(player, track, { setUpPlayer, dispatch });
    if (isStale(mine)) return;
    if (!player.getActiveTrack()) return void dispatch(showFailure('mixtape song'));
    isMissionDue = true;
    player.play();
    report('play');
  }

  async function press(control: 'play' | 'pause' = 'play') {
    const mine = supply;
    if (!mine || starting === mine) return;
    if (isGuest() && !sideNamed(getState().mixtape.setting, mine.name)?.isGuestModeContent) {
      reportLockedSide();
      navigateToJoinKelvo();
      return;
    }
    takePlayer();
    // The second half of a double tap on play.
    if (control === 'play' && player.getState() === 'buffering') return;
    if (isSounding()) {
      report('pause');
      player.pause();
      return;
    }
    const chosen = hasBrokenOff ? startAnew(mine) : mine;
    starting = chosen;
    await play(chosen);
    if (starting === chosen) starting = undefined;
  }

  async function changeSide(side: MixtapePlaylist) {
    const mine = createSupply(side, { dispatch, getState });
    supply = mine;
    reportSide(mine.name, side, getState().profile.id, isGuest());
    takePlayer();
    empty();
    listening.forgetTitle();
    dispatch(clearTrackData());
    dispatch(setSelectedPlaylist(mine.name));
    show({ playlistSide: mine.name, loading: true, loadingPlaylist: false });
    await press();
    if (!isStale(mine)) show({ loading: false });
  }

  /** Only links to a side are the mixtape's; any other waits for the page that it is for. */
  function takeLink() {
    // Beside the card, a member's home page takes them and opens the full player.
    if (!isFull && !isGuest()) return false;
    const name = getParamsFromLinking(getState().deeplink.url)?.playlistSide;
    if (!name) return false;
    dispatch(clearDeeplinkUrl());
    const side = sideNamed(getState().mixtape.setting, name);
    if (side) void changeSide(side);
    return side !== undefined;
  }

  async function putOn(mine: Supply) {
    await gather(mine);
    const isFree = !isStale(mine) && !isPodcastOn() && !player.getActiveTrack();
    const first = queuesAhead && isFree ? mine.take() : undefined;
    if (first) queueTrack(player, first);
  }

  /** The music plays on between two visits, so this one goes on after the last song that is queued. */
  async function takeOver(mine: Supply) {
    const last = player.getQueue().at(-1);
    const isOurs = streamOf(last) !== undefined;
    playing = isOurs ? player.getActiveTrack() : undefined;
    if (!playing) {
      if (isOurs) {
        empty();
        await rememberSong(mine.name, last!.id);
      }
      return putOn(mine);
    }
    // The first song may have been put on ahead, and nobody has heard it yet.
    const hasBegun = () => isSounding() || player.getProgress().position > 0;
    listening.follow(player.getState() === 'playing');
    if (hasBegun()) listening.announce(mine.name);
    const hasSongs = await mine.loadSongs();
    if (isStale(mine)) return;
    show({ loadingPlaylist: false });
    // The songs may be others by now. The one that plays is heard out.
    if (!mine.continueAfter(last!.id) && hasSongs) {
      if (hasBegun()) player.dropWaiting();
      else {
        empty();
        return putOn(mine);
      }
    }
    if (player.getActiveTrack() === player.getQueue().at(-1)) void queueNext(mine);
  }

  /** The operator may give the side other songs at any time. */
  async function renew(side: MixtapePlaylist) {
    const isStarting = starting === supply && !isSounding();
    const mine = createSupply(side, { dispatch, getState });
    supply = mine;
    await (isStarting ? press() : takeOver(mine));
    if (!isStale(mine)) show({ loading: false });
  }

  function takeSetting({ name, side }: Supply) {
    const now = sideNamed(getState().mixtape.setting, name);
    if (now && now.playlistId !== side.playlistId) void renew(now);
  }

  async function begin() {
    await dispatch(unasked(ensureSetting()));
    const { setting, selectedPlaylist } = getState().mixtape;
    if (!isHere || takeLink()) return;
    const side = chosenSide(setting, selectedPlaylist);
    if (!side) return;
    supply = createSupply(side, { dispatch, getState });
    show({ playlistSide: supply.name });
    await takeOver(supply);
  }

  async function beginOnce() {
    if (isBeginning) return;
    isBeginning = true;
    const [, failure] = await handleAsync(begin());
    isBeginning = false;
    if (failure) console.log('error initMixtapeDidMount', failure);
  }

  function watch() {
    const changes = changesBetween(seen, getState());
    seen = getState();
    if (changes.podcastStarted) {
      listening.stop();
      empty();
    }
    if (changes.needsSetting) void handleAsync(dispatch(unasked(getMixTapeSetting())));
    if (changes.settingArrived) {
      if (supply) takeSetting(supply);
      else void beginOnce();
    }
    if (supply && changes.linkArrived) takeLink();
  }

  return {
    view,
    heard: listening.heard,
    press,
    changeSide,
    report,

    start() {
      isHere = true;
      seen = getState();
      leave = [player.listen(hear).remove, store.subscribe(watch)];
      return beginOnce();
    },

    /** The music plays on. */
    end() {
      isHere = false;
      supply = undefined;
      leave.forEach(stop => stop());
      listening.stop();
    },
  };
}
