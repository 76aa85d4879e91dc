/*
 * Reports what users do in guest mode. Three base senders cover coachmarks, the dashboard and the
 * KTainment tab, and small curried helpers bind a name or screen to them to produce most of the
 * exported handlers. The base senders are exported too, for callers that supply the name
 * themselves. The remaining handlers are fixed events or build a name from a value in their
 * argument.
 */
import { inProduction } from '../guards';
import type { Fields, Params } from '../params';
import { dateFirstStamp } from '../stamps';
import { albumParams } from './podcast';
import { event, eventWith, send } from './rows';

/**
 * The screen is optional because coachmark() fills it in; userClickButtonCoachmark itself demands
 * it through Required.
 */
export interface CoachmarkPress {
  screen?: string;
  typeButton: 'prev' | 'next' | 'finish' | 'close';
}

/**
 * Both parts end up in the event name: screen 'Updates' with typeButton 'close' gives
 * GM_CMark_Updates_close.
 */
const userClickButtonCoachmark = inProduction(({ screen, typeButton }: Required<CoachmarkPress>, screenName: string) =>
  send(`GM_CMark_${screen}_${typeButton}`, screenName),
);

/**
 * The event name is used as given, so callers must include the GM_ prefix themselves.
 */
const userClickGMDashboard = inProduction(({ eventName }: { eventName: string }) => send(eventName, 'GMDashboard'));

/**
 * Adds the GM_KT_ prefix, so names are passed without it: 'Podcast_click' becomes
 * GM_KT_Podcast_click.
 */
const userClickButtonKtainment = inProduction((name: string, params?: Params) =>
  send(`GM_KT_${name}`, 'GMTabKtainment', params),
);

/**
 * The press is spread last, so a screen it carries replaces the bound one in the event name, while
 * screenName stays as bound. coachmark('Zavez', 'GMTabZavez') pressed with 'next' sends
 * GM_CMark_Zavez_next.
 */
const coachmark = (screen: string, screenName: string) => (press: CoachmarkPress) =>
  userClickButtonCoachmark({ screen, ...press }, screenName);

/**
 * An eventName in the record overrides the bound one. Calling with no record is fine, since
 * spreading undefined adds nothing.
 */
const dashboard = (eventName: string) => (record?: { eventName?: string }) =>
  userClickGMDashboard({ eventName, ...record });

/**
 * Takes no arguments, so whatever a UI callback passes in stays out of the payload.
 */
const ktainment = (name: string) => () => userClickButtonKtainment(name);

/**
 * Forwards its argument as the payload, so it must be called with event params and not wired to a
 * callback that passes something else.
 */
const ktainmentWith = (name: string) => (params?: Params) => userClickButtonKtainment(name, params);

/**
 * The minigame handler renames id and title to games_id and games_title and adds the timestamp
 * itself. The handlers that take type or level put the value into the name unchanged: type 'Comic'
 * gives GM_KT_Comic_click from userClickDiscover but GM_KT_Comic from userClickVideo, which adds
 * no ending. Those pass no screen.
 */
export const analyticGuestMode = {
  userClickButtonCoachmark,
  userClickGMDashboard,
  userClickButtonKtainment,
  userClickCoachmarkZavez: coachmark('Zavez', 'GMTabZavez'),
  userClickCoachmarkUpdates: coachmark('Updates', 'GMTabUpdates'),
  userClickCoachmarkKtainment: coachmark('Ktainment', 'GMTabKtainment'),
  userClickLihatLihatDulu: event('GM_entryPoint_click', 'Onboarding'),
  onLoadPopupAuthGM: event('GM_popup_roduz_load', 'GMAuthPopup'),
  userClickOrderSimCard: event('GM_popup_roduz_click', 'GMAuthPopup'),
  userClickLogin: event('GM_popup_login_click', 'GMAuthPopup'),
  userClickClose: event('GM_popup_close_click', 'GMAuthPopup'),
  onClickProfileGM: dashboard('GM_profile_click'),
  onClickReferralGM: dashboard('GM_referral_click'),
  onLoadUpdatesGM: dashboard('GM_tabUpdates'),
  onLoadZavezGM: dashboard('GM_tabZavez'),
  onLoadKtainmentGM: dashboard('GM_tabKtainment'),
  onClickStatusBoxZavezGM: event('GM_zAvezStatusBox_click', 'GMTabZavez'),
  onClickUsageInfoZavezGM: event('GM_zAvezUsageInfo_click', 'GMTabZavez'),
  onClickGiftingZavezGM: event('GM_zAvezGifting_click', 'GMTabZavez'),
  onClickStatusBoxUpdatesGM: event('GM_UPTStatusBox_click', 'GMTabUpdates'),
  onClickCardingUpdatesGM: eventWith<'type' | 'title' | 'order' | 'category'>('GM_UPTCarding_click', 'GMTabUpdates'),
  onClickCardKstampKtainmentGM: ktainmentWith('KstampCard_click'),
  onClickCardTabPlayKtainmentGM: ktainmentWith('TabPlay'),
  onClickCardTabDiscoverKtainmentGM: ktainmentWith('TabDiscover'),
  onClickCardTabSpaceKtainmentGM: ktainmentWith('TabSpace'),
  onMixtapeClickKtainmentGM: ktainmentWith('Mixtape_click'),
  onMixtapeSeeAllKtainmentGM: ktainmentWith('Audio_seeAll'),
  onMixtapePlayClickKtainmentGM: ktainmentWith('MixtapePlay_click'),
  onMixtapeSideBClickKtainmentGM: ktainmentWith('MixtapeSideB_click'),
  onPodcastClickKtainmentGM: ktainmentWith('Podcast_click'),
  onArticleMenuClickKtainmentGM: ktainment('ArticleMenu_click'),
  onComicMenuClickKtainmentGM: ktainment('ComicMenu_click'),
  onArticleClickKtainmentGM: ktainment('Article_click'),
  onClickComicKtainmentGM: ktainment('Comic_click'),
  onPodcastTopClickKtainmentGM: inProduction((album: Fields<never, 'id' | 'albumTitle'>) =>
    userClickButtonKtainment('PodcastTop_click', albumParams(album)),
  ),
  onMinigamesSeeAllKtainmentGM: ktainmentWith('Minigames_seeAll'),
  onMinigamesClickKtainmentGM: inProduction(({ id, title }: Fields<never, 'id' | 'title'>) =>
    userClickButtonKtainment('Minigames_click', { games_id: id, games_title: title, timestamp: dateFirstStamp() }),
  ),
  onDiscoverSeeAllKtainmentGM: ktainmentWith('Discover_seeAll'),
  onClickVideoSeeAllKtainmentGM: ktainment('Vidio_seeAll'),
  onClickSpaceSeeAllKtainmentGM: ktainment('Space_seeAll'),
  onClickRewardSeeAllKtainmentGM: ktainment('Reward_seeAll'),
  userClickDiscover: inProduction(({ type }: { type: string }) => send(`GM_KT_${type}_click`)),
  userClickVideo: inProduction(({ type }: { type: string }) => send(`GM_KT_${type}`)),
  userClickSpace: event('GM_KT_Space_click'),
  userClickRewards: event('GM_KT_Rewards_click'),
  userClickButtonProfile: inProduction(({ type }: { type: string }) => send(`Profile_${type}`)),
  userViewLevelPerkora: inProduction(({ level }: { level: string }) => send(`perkora_${level}`)),
};
