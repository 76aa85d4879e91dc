import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { useScreenCalls } from '@/components';
import { selectForumAddress } from '@/features/community/forumAddress';
import { articleReport, openArticle } from '@/features/discover/articles/opening';
import { openPodcast } from '@/features/music/podcast/opening';
import { isSwitchOn } from '@/features/settings/switches';
import { anyGame } from '@/features/stamps/games/visit';
import { openSite } from '@/features/web/outsideLinks';
import { AppRouteNavigate } from '@/navigation/reference';
import { useAppDispatch, useLanguage } from '@/store/hooks';
import { setSelectComic } from '@/store/slices/comic';
import { setDeeplinkUrl } from '@/store/slices/deeplink';
import type { MiniGameItem } from '@/store/slices/game';
import { setSelectedReward } from '@/store/slices/loyalty';
import type { FlagSwitchName } from '@/store/slices/setting';
import { store } from '@/store/store';
import {
  KTAINMENT_TAB_COMIC,
  KTAINMENT_TAB_DISCOVER,
  KTAINMENT_TAB_GAMES,
  KTAINMENT_TAB_REWARDS,
  KTAINMENT_TAB_SPACE,
} from '@/utils/constants';
import { useGames } from '../games/useGames';
import { playVideo } from '../openContent';
import { reportVideoPress, videoReport } from '../reports';
import type { HubPresses } from './presses';
import { visitThread } from './visitThread';

const isOn = (name: FlagSwitchName) => isSwitchOn(store.getState().setting.featureStatus, name);
const userReport = () => ({ user_id: store.getState().profile.id });

type Options = { isTourOn: boolean; enterCommunity: () => void };

export function useMemberPresses({ isTourOn, enterCommunity }: Options) {
  const dispatch = useAppDispatch();
  const lang = useLanguage();
  const { ask, send } = useScreenCalls();

  const unlessTour =
    <Given extends unknown[]>(press: (...given: Given) => unknown) =>
    (...given: Given) =>
      isTourOn ? undefined : press(...given);

  const onPressKStamp = unlessTour(() => {
    if (!isOn('KSTAMP_MISSION')) return;
    insider.onPressKtainmentKstamp(userReport());
    Analytic.onPressKtainmentKstamp(userReport());
    AppRouteNavigate('KSTAMP');
  });

  const games = useGames(onPressKStamp);
  const openGames = (game?: MiniGameItem) => games.open(game ? ({ id }) => id === game.id : anyGame, game?.gameUrl);

  function openTarget(target: string, sectionPrefix = '', page = '') {
    if (!sectionPrefix) Analytic.onPressNavigateKtainment(target);
    if (page === 'podcast') Analytic.onPressKTPodcastSeeAll();
    if (sectionPrefix === 'mixtape') Analytic.onPressSeePlaylistOnKTainment();

    if (target === 'NONTELCOSHOP') return AppRouteNavigate('NONTELCOSHOP', {});
    if (target === KTAINMENT_TAB_DISCOVER) Analytic.onPressSeeAllOnKTainment();
    if (target === KTAINMENT_TAB_COMIC) {
      Analytic.onClickSeeAllComic();
      return AppRouteNavigate('DISCOVERALL', { screen: 'COMICLIST' });
    }
    if (target === KTAINMENT_TAB_REWARDS) {
      if (!isOn('KELVO_LOYALTY')) return;
      Analytic.onPressSeeAllRewardOnKTainment();
      return AppRouteNavigate('LOYALTYREWARDLIST');
    }
    if (target === KTAINMENT_TAB_SPACE) return isOn('KELVO_SPACE') && enterCommunity();
    if (sectionPrefix === 'video') {
      Analytic.onClickVideoSeeAllLabel();
      return AppRouteNavigate('VIDEO', {});
    }
    if (target === KTAINMENT_TAB_GAMES) return isOn('MINI_GAMES') && openGames();
    AppRouteNavigate('KTAINMENTDETAIL', { screen: target === KTAINMENT_TAB_DISCOVER ? 'DISCOVER' : 'ENTERTAINMENT' });
  }

  const presses: HubPresses = {
    onPressSectionAction: unlessTour(openTarget),
    onPressKStamp,
    onPressGames: unlessTour(openGames),

    onPressShortcut: unlessTour(({ destination }) => {
      insider.onPressKtainmentHeaderBanner(userReport());
      Analytic.onPressKtainmentHeaderBanner(userReport());
      if (destination) dispatch(setDeeplinkUrl(destination));
    }),

    onPressNews(article) {
      const { id, title, author, type } = article;
      insider.onClickArticle({ id, userId: store.getState().profile.id });
      Analytic.onPressArticleKTainment({ article_id: id, article_title: title.id, article_author: author || type });
      openArticle(article, { source: 'discover' });
    },

    onPressBrand(article) {
      if (!article.website) return;
      Analytic.onPressAuthorKTainment(articleReport(article));
      ask(openSite(article.website));
    },

    onPressComic: unlessTour(comic => {
      dispatch(setSelectComic(comic));
      Analytic.onPressKTComic({ comic_id: comic.id, comic_title: comic.title, comic_author: comic.company.name });
      AppRouteNavigate('COMICPREVIEW', {});
    }),

    onPressComicCompany({ id, title, company }) {
      Analytic.onClickAuthorComicCard({ comic_id: id, comic_name: title, comic_author: company.name });
      ask(openSite(company.url));
    },

    onPressPlayPodcast: unlessTour(album => {
      Analytic.onPressPlayTopPodcast(album);
      ask(openPodcast(album));
    }),

    onPressVideo(video) {
      reportVideoPress(video, lang);
      ask(playVideo(video));
    },

    onPressVideoAuthor(video) {
      Analytic.onClickVideoAuthor(videoReport(video, lang));
      ask(openSite(video.authorUrl));
    },

    onPressKelvoSpace: unlessTour(thread =>
      ask(selectForumAddress({ url: thread.url }), {
        onDone: address => send(visitThread(address, thread, onPressKStamp)),
      }),
    ),

    onClickReward: unlessTour(reward => {
      dispatch(setSelectedReward(reward));
      Analytic.onClickRewardAtKtainmentPage({
        rewards_cost: reward.kcoin,
        rewards_id: reward.packageId,
        rewards_name: reward.title.id,
        rewards_category: reward.categoryName.id,
        rewards_type: reward.type,
      });
      AppRouteNavigate('DETAILLOYALTYREWARD', { packageId: String(reward.packageId) });
    }),

    onPressCardNonTelco: unlessTour(({ id }) => AppRouteNavigate('NONTELCOSHOP', { planId: id })),
  };
  return { presses, gamesWindow: { address: games.address, onClose: games.close } };
}
