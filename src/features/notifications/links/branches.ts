/*
 * Maps each link type to the pages that accept it and the step it runs there. A type is looked up
 * first, then the current page is held against its list, and only then does the step receive the
 * LinkRun. Conditions that depend on the user or on a feature switch are wrapped around the step,
 * so a page can accept a link and still open nothing. In a Map the last entry for a key wins, so
 * two constants with the same text would silently drop the first; the test of the keys guards
 * against a type without a case.
 */
import { openCommunityLink } from '@/features/community/linkEvent';
import { installUpdate } from '@/features/settings/inAppUpdateHelper';
import { AppRoutePushStack } from '@/navigation/reference';
import * as types from '@/utils/constants/links';
import { ILP_NEW_UPDATE } from '@/utils/constants';
import * as account from './accountBranches';
import { forSubscribers, ifSwitchedOn } from './conditions';
import * as content from './contentBranches';
import { openGiftRequest } from './giftBranches';
import * as hub from './hubBranches';
import * as join from './joinBranches';
import { openRoute } from './navigateBranch';
import * as orders from './orderBranches';
import { openWalletRenewal } from './paymentBranches';
import * as rewards from './rewardBranches';
import * as shop from './shopBranches';
import type { LinkBranch, LinkPage, LinkStep } from './types';
import * as web from './webBranches';

/**
 * Takes the pages first and the step second, so that one list of pages can be named and used for
 * many types. at('DASHBOARD')(step) gives { pages: ['DASHBOARD'], open: step }. The step is only
 * stored here. Entries such as join.resumeJoin() are called while the table is built, and it is
 * their result that runs later.
 */
const at =
  (...pages: LinkPage[]) =>
  (open: LinkStep): LinkBranch => ({ pages, open });

/**
 * ONBOARDING is the page shown without an account, so steps used here can't count on a signed-in
 * profile.
 */
const onWelcome = at('ONBOARDING');
const onHome = at('DASHBOARD');
/**
 * For links that work from a message only; the same link followed on DASHBOARD is refused.
 */
const inInbox = at('NOTIFICATION');
/**
 * Covers two of the four pages, despite the name: ONBOARDING and DASHBOARDIJOIN refuse these
 * links. A type for all four has to list them, as DL_FLASHSALE does.
 */
const forAll = at('DASHBOARD', 'NOTIFICATION');
/**
 * The inbox is open to subscribers too, so these steps also run for someone who has finished
 * joining. The tests expect choosenumber to open nothing there for an active account.
 */
const forNewcomers = at('DASHBOARDIJOIN', 'NOTIFICATION');
const beforeJoining = at('ONBOARDING', 'DASHBOARDIJOIN');
/**
 * Leaves out ONBOARDING alone, so chat and navigate links are refused there.
 */
const onEveryHome = at('DASHBOARDIJOIN', 'DASHBOARD', 'NOTIFICATION');

/** By link type: the pages that accept it, and what it opens. */
export const linkBranches = new Map<string | undefined, LinkBranch>([
  [types.DL_SIGNUP, onWelcome(join.openJoin)],
  [types.DL_SELECT_PACKAGE, at('ONBOARDING', 'DASHBOARDIJOIN', 'DASHBOARD', 'NOTIFICATION')(join.openJoin)],
  [types.DL_FLASHSALE, at('ONBOARDING', 'DASHBOARDIJOIN', 'DASHBOARD', 'NOTIFICATION')(join.openJoin)],
  [types.DL_RODUZ_PACKAGE, at('ONBOARDING', 'DASHBOARDIJOIN', 'NOTIFICATION')(join.openJoin)],
  [types.DL_RODUZ_TOPPING, at('ONBOARDING', 'DASHBOARDIJOIN', 'NOTIFICATION')(join.openJoin)],
  [types.DL_SELECT_ADDON, forNewcomers(join.openJoin)],
  [types.DL_SELECT_TOPPING, forAll(join.openJoin)],
  [types.DL_REFERRAL, beforeJoining(join.openReferralLanding)],
  [types.DL_CHOOSE_NUMBER, forNewcomers(join.resumeJoin())],
  [types.DL_DELIVERY_OPTION, forNewcomers(join.resumeJoin({ name: 'DELIVERYOPTION' }))],
  [types.DL_ACTIVATION, forNewcomers(join.openActivation)],
  [types.DL_GUEST, onWelcome(join.openAsGuest)],

  [types.DL_VODAZO_PACKAGE, forAll(shop.openPackages)],
  [types.DL_VODAZO_TOPPING, forAll(shop.openToppingsFromHome)],
  [types.DL_TOPPING_CATEGORY_PROMO, forAll(forSubscribers(shop.openToppings))],
  [types.DL_AUTORENEWAL_PACKAGE, forAll(shop.openAutorenewal('AUTOREENEWALSELECTDATA'))],
  [types.DL_AUTORENEWAL_TOPPING, forAll(shop.openAutorenewal('AUTORENEWALSELECTTOPPING'))],
  [types.DL_AUTORENEWAL_EWALLET, forAll(openWalletRenewal)],
  [types.DL_SUBSCRIPTION, inInbox(shop.openSubscriptions)],

  [types.DL_PENDING_PAYMENT, forAll(forSubscribers(orders.openPendingOrders))],
  [types.DL_PICKUP_INDOMARET, forNewcomers(orders.openPickupOrder)],
  [types.DL_GIFTING, forAll(orders.openGift)],
  [types.DL_REQUEST_GIFT, forAll(openGiftRequest)],

  [types.DL_KELVOSPACE, forAll(({ params }) => openCommunityLink(params.url))],
  [types.DL_KELVOSKOP, onHome(hub.openPlayTab)],
  [types.DL_MIXTAPE, forAll(hub.openMixtape)],
  [types.DL_PODCAST_LANDING, forAll(hub.openPodcasts)],
  [types.DL_PODCAST_DETAIL, forAll(hub.openPodcastDetail)],
  [types.DL_MINIGAME, forAll(hub.openMiniGame)],
  [types.DL_VIDEO, forAll(hub.openVideos)],
  [types.DL_DISCOVER, forAll(ifSwitchedOn('DISCOVER', content.openDiscover))],
  [types.DL_ARTICLE_DETAIL, forAll(ifSwitchedOn('DISCOVER', content.openArticle))],
  [types.DL_COMIC, forAll(ifSwitchedOn('DISCOVER', content.openComics))],
  [types.DL_COMIC_PREVIEW, forAll(ifSwitchedOn('DISCOVER', content.openComic))],
  [types.DL_COMIC_CHAPTER, forAll(ifSwitchedOn('DISCOVER', content.openComicChapter))],
  [types.DL_CAMPAIGN, forAll(forSubscribers(content.openCampaigns))],
  [types.DL_KSTAMP, forAll(content.openStamps)],

  [types.DL_WEBVIEW, forAll(forSubscribers(web.openWebPage))],
  [types.DL_RAMALAN, forAll(web.openHoroscope)],
  [types.DL_OPEN_LINK, inInbox(web.openOtherApp)],

  [types.DL_REWARD, forAll(forSubscribers(rewards.openRewardsFromHome))],
  [types.DL_REFERRAL_REWARD, forAll(forSubscribers(rewards.openRewards))],
  [types.DL_LOYALTY, forAll(forSubscribers(rewards.openLoyalty))],
  [types.DL_MONTHVERSARY, forAll(forSubscribers(rewards.openMonthversary))],
  [types.DL_VOUCHER, forAll(forSubscribers(rewards.openVoucher))],
  [types.DL_BIRTHDAYREWARD, forAll(rewards.showBirthdayReward)],
  [types.DL_SHARE_REFERRAL, forAll(forSubscribers(() => AppRoutePushStack([{ name: 'REFERRALENTRY' }])))],

  [types.DL_LIVECHAT, onEveryHome(account.openChat)],
  [types.DL_NAVIGATE, onEveryHome(openRoute)],
  [ILP_NEW_UPDATE, onHome(installUpdate)],
  [types.DL_RATEAPP, forAll(account.askToRate)],
  [types.DL_PROBLEM_TICKET, forAll(forSubscribers(account.openTickets))],
  [types.DL_FAQ_DETAIL, forAll(forSubscribers(account.openAnswer))],
  [types.DL_REQUET_NEW_SIM, forAll(forSubscribers(account.openNewSim))],
  [types.DL_REQUET_SIM_ACTIVE_USER, forAll(forSubscribers(account.openSimOfSubscriber))],
  [types.DL_LIVECHAT_REQSIM_ACTIVEUSER, forAll(forSubscribers(account.openSimOfSubscriber))],
  [types.DL_REQUET_SIM_CARD, inInbox(account.openSimDelivery)],
  [types.DL_SOCIAL_BINDING, forAll(forSubscribers(account.openProfileEditor))],
  [types.DL_BIRTHDATE, forAll(forSubscribers(account.openProfileEditor))],
  [types.DL_MISSING_NIKNOKK, forAll(forSubscribers(account.openIdentityNumbers))],
  [types.DL_SURVEY, forAll(account.openSurvey)],
  [types.DL_SPEED_TEST, onHome(forSubscribers(account.openSpeedTest))],
]);
