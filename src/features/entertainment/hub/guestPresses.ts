import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { whilePageStays } from '@/components';
import { navigateToJoinKelvo } from '@/features/account/guestModeHelper';
import { openArticle } from '@/features/discover/articles/opening';
import { openPodcast } from '@/features/music/podcast/opening';
import { isSwitchOn } from '@/features/settings/switches';
import { openSite } from '@/features/web/outsideLinks';
import { AppRouteNavigate } from '@/navigation/reference';
import { setSelectComic } from '@/store/slices/comic';
import type { MiniGameItem } from '@/store/slices/game';
import { store } from '@/store/store';
import {
  KTAINMENT_TAB_COMIC,
  KTAINMENT_TAB_DISCOVER,
  KTAINMENT_TAB_GAMES,
  KTAINMENT_TAB_MIXTAPE,
  KTAINMENT_TAB_REWARDS,
  KTAINMENT_TAB_SPACE,
  KTAINMENT_TAB_VIDEO,
} from '@/utils/constants';
import { playVideo } from '../openContent';
import type { HubPresses } from './presses';

type Plain =
  | 'onMixtapeSeeAllKtainmentGM'
  | 'onMinigamesSeeAllKtainmentGM'
  | 'onDiscoverSeeAllKtainmentGM'
  | 'onClickVideoSeeAllKtainmentGM'
  | 'onClickSpaceSeeAllKtainmentGM'
  | 'onClickRewardSeeAllKtainmentGM'
  | 'onClickCardTabPlayKtainmentGM'
  | 'onClickCardTabDiscoverKtainmentGM'
  | 'onClickCardTabSpaceKtainmentGM'
  | 'onMixtapeClickKtainmentGM'
  | 'onPodcastClickKtainmentGM'
  | 'onComicMenuClickKtainmentGM'
  | 'onArticleMenuClickKtainmentGM'
  | 'onClickCardKstampKtainmentGM';

const seeAll = new Map<string, Plain>([
  [KTAINMENT_TAB_MIXTAPE, 'onMixtapeSeeAllKtainmentGM'],
  [KTAINMENT_TAB_GAMES, 'onMinigamesSeeAllKtainmentGM'],
  [KTAINMENT_TAB_DISCOVER, 'onDiscoverSeeAllKtainmentGM'],
  [KTAINMENT_TAB_VIDEO, 'onClickVideoSeeAllKtainmentGM'],
  [KTAINMENT_TAB_SPACE, 'onClickSpaceSeeAllKtainmentGM'],
  [KTAINMENT_TAB_REWARDS, 'onClickRewardSeeAllKtainmentGM'],
]);

const menu = new Map<string, Plain>([
  [KTAINMENT_TAB_MIXTAPE, 'onClickCardTabPlayKtainmentGM'],
  [KTAINMENT_TAB_DISCOVER, 'onClickCardTabDiscoverKtainmentGM'],
  [KTAINMENT_TAB_SPACE, 'onClickCardTabSpaceKtainmentGM'],
]);

const chips = new Map<string, Plain>([
  ['mixtape', 'onMixtapeClickKtainmentGM'],
  ['podcast', 'onPodcastClickKtainmentGM'],
  ['comic', 'onComicMenuClickKtainmentGM'],
  ['article', 'onArticleMenuClickKtainmentGM'],
]);

function report(event?: Plain) {
  if (!event) return;
  insider[event]();
  Analytic[event]();
}

function reportKind(event: 'userClickDiscover' | 'userClickVideo', type: string, label: string) {
  insider[event]({ type });
  Analytic[event]({ type: label });
}

const isOn = (name: 'KELVO_SPACE' | 'MINI_GAMES') => isSwitchOn(store.getState().setting.featureStatus, name);

/** Content that is open to guests opens; everything else asks to join. */
const openOrJoin = ({ isGuestModeContent }: { isGuestModeContent?: boolean }, open: () => unknown) =>
  isGuestModeContent ? open() : navigateToJoinKelvo();

function askToJoin(event?: Plain) {
  report(event);
  navigateToJoinKelvo();
}

function onPressGames(game: Partial<MiniGameItem> = {}) {
  insider.onMinigamesClickKtainmentGM(game);
  Analytic.onMinigamesClickKtainmentGM(game);
  navigateToJoinKelvo();
}

function onPressSectionAction(target: string, sectionPrefix = '') {
  report((sectionPrefix ? seeAll : menu).get(target));
  if (target === KTAINMENT_TAB_COMIC) return AppRouteNavigate('DISCOVERALL', { screen: 'COMICLIST' });
  if (target === KTAINMENT_TAB_REWARDS || sectionPrefix === 'video') return navigateToJoinKelvo();
  if (target === KTAINMENT_TAB_GAMES) return isOn('MINI_GAMES') && onPressGames();
  if (target === KTAINMENT_TAB_SPACE) {
    return isOn('KELVO_SPACE') && AppRouteNavigate('KTAINMENTDETAILGUEST', { screen: 'KELVOSPACEGUEST' });
  }
  AppRouteNavigate('KTAINMENTDETAILGUEST', {
    screen: target === KTAINMENT_TAB_DISCOVER ? 'DISCOVERGUEST' : 'ENTERTAINMENTGUEST',
  });
}

export const guestPresses: HubPresses = {
  onPressSectionAction,
  onPressGames,
  onPressChip: page => report(chips.get(page)),
  onPressShortcut: () => askToJoin('onClickCardKstampKtainmentGM'),
  onPressKStamp: () => askToJoin('onClickCardKstampKtainmentGM'),

  onPressNews(article) {
    reportKind('userClickDiscover', 'article', 'Article');
    openArticle(article, { source: 'discover', isGuest: true });
  },
  onPressBrand: ({ website }) => whilePageStays(openSite(website)),

  onPressComic(comic) {
    reportKind('userClickDiscover', 'comic', 'Comic');
    openOrJoin(comic, () => {
      store.dispatch(setSelectComic(comic));
      AppRouteNavigate('COMICPREVIEW', { comic_id: comic.id, isGuestMode: true });
    });
  },
  onPressComicCompany: ({ company }) => whilePageStays(openSite(company.url)),

  onPressPlayPodcast(album) {
    insider.onPodcastTopClickKtainmentGM(album);
    Analytic.onPodcastTopClickKtainmentGM(album);
    openOrJoin(album, () => whilePageStays(openPodcast(album, { isGuestMode: true })));
  },

  onPressVideo(video) {
    reportKind('userClickVideo', 'video_click', 'Video_Click');
    openOrJoin(video, () => whilePageStays(playVideo(video)));
  },
  onPressVideoAuthor: ({ authorUrl }) => whilePageStays(openSite(authorUrl)),

  onPressKelvoSpace({ discussionID }) {
    insider.userClickSpace({ type: discussionID });
    Analytic.userClickSpace();
    navigateToJoinKelvo();
  },
  onClickReward({ packageId }) {
    insider.userClickRewards({ type: packageId });
    Analytic.userClickRewards();
    navigateToJoinKelvo();
  },
};
