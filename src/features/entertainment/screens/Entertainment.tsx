import { useContext, useEffect, useEffectEvent } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { useBlur, useFocus, useHasFocus, useScreenCalls } from '@/components';
import { askForEmail } from '@/features/community/entry';
import { selectPage } from '@/features/hosts/content/pages';
import { KTainmentDetailContext } from '@/features/hosts/detailPage';
import { openPodcast } from '@/features/music/podcast/opening';
import { isSwitchOn } from '@/features/settings/switches';
import { anyGame, gameAt } from '@/features/stamps/games/visit';
import { gameOfLink } from '@/features/web/gamesPortal';
import { openSite } from '@/features/web/outsideLinks';
import { AppRouteNavigate } from '@/navigation/reference';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { clearDeeplinkUrl } from '@/store/slices/deeplink';
import type { PodcastAlbum } from '@/store/slices/podcast';
import { store } from '@/store/store';
import { playVideo } from '../openContent';
import { landingOf } from '../play/link';
import { playTabLoads } from '../play/loading';
import { sharePicture } from '../play/sharing';
import { useCinema } from '../play/useCinema';
import { useGameBlock } from '../play/useGameBlock';
import { reportVideoPress, videoReport } from '../reports';
import { useVisitLoads } from '../useVisitLoads';
import { Entertainment as EntertainmentView } from '../views/Entertainment';

export function Entertainment() {
  const dispatch = useAppDispatch();
  const lang = useLanguage();
  const host = useContext(KTainmentDetailContext);
  const hasFocus = useHasFocus();
  const isActivated = useAppSelector(state => state.profile.isActivated);
  const link = useAppSelector(({ deeplink }) => (deeplink.isForHub ? deeplink.url : ''));
  const movie = useAppSelector(state => state.movie.nowPlayingData);
  const { albumList, topPodcast } = useAppSelector(state => state.podcast);
  const page = useAppSelector(state => selectPage(state, 'mixtape'));
  const portal = useAppSelector(state => state.game.gameUrl);
  const { ask } = useScreenCalls();
  const cinema = useCinema();
  const games = useGameBlock();
  const load = useVisitLoads(isActivated && (() => playTabLoads(false)));

  const play = (album: PodcastAlbum) => ask(openPodcast(album));

  const land = useEffectEvent(() => {
    const sections = host?.settingMixtape.sections ?? [];
    const landing = landingOf(link, { sections, movie, albums: [...albumList, ...topPodcast], portal });
    // Until then the sections above it still grow.
    if (landing.kind === 'wait' || (landing.kind === 'section' && load.isLoading)) return;
    dispatch(clearDeeplinkUrl());
    if (landing.kind === 'film') cinema.onPressNowPlayingMovie(landing.movie);
    if (landing.kind === 'section') {
      host?.setSectionIndexPosition(positions => ({ ...positions, mixtape: landing.index }));
    }
    if (landing.kind === 'podcast') play(landing.album);
    if (landing.kind === 'game') {
      const gameUrl = gameOfLink(landing.gameUrl);
      games.openGames(gameAt(gameUrl), gameUrl);
    }
  });
  useEffect(() => {
    if (link && hasFocus && isActivated) land();
  }, [link, hasFocus, isActivated, page, movie, albumList, topPodcast, portal, load.isLoading]);

  function validateEmailExist() {
    const { profile, setting } = store.getState();
    const isAsked = isSwitchOn(setting.featureStatus, 'POPUP_SOSMED_ACCOUNT_LINKING');
    if (!profile.email && isAsked) dispatch(askForEmail(host?.navigateBack, 'mixtape'));
  }

  useFocus(() => isActivated && validateEmailExist());
  // A link that has not found its content must not open it once the user is back from another page or tab.
  useBlur(() => link && dispatch(clearDeeplinkUrl()));

  return (
    <EntertainmentView
      testID="screen-Entertainment"
      load={load}
      cinema={cinema}
      openGame={games.ownWindow}
      presses={{
        onPressShare: (picture, message) => ask(sharePicture(picture, message)),
        onPressPlayFromTop(album) {
          Analytic.onPressPlayTopKtainment(album);
          play(album);
        },
        onPressPlayFromSelection(album) {
          Analytic.onPressPlayFromSelection(album);
          play(album);
        },
        navigatePodcastSelection() {
          Analytic.onPressKTPodcastSelectionAll();
          AppRouteNavigate('PODCASTSELECTION');
        },
        onPressMiniGame: () => games.openGames(anyGame),
        onPressCloseMiniGame: games.closeOwnWindow,
        onPressVideo(video) {
          reportVideoPress(video, lang);
          ask(playVideo(video));
        },
        navigateToVideoPage() {
          Analytic.onClickVideoSeeAllLabel();
          AppRouteNavigate('VIDEO', {});
        },
        onPressVideoAuthor(video) {
          Analytic.onClickVideoAuthor(videoReport(video, lang));
          ask(openSite(video.authorUrl));
        },
      }}
    />
  );
}
