/*
 * Opens the support, SIM, profile, rating, survey and speed test pages that a link asks for. The
 * steps read the link's parameters, the stored profile and the page the link was followed on from
 * one LinkRun. Several choose the routes to stack by where the link came from, since that decides
 * what lies behind the target on the way back.
 */
import { Analytic } from '@/analytics/Analytic';
import { underCover } from '@/api/underCover';
import { aside, showPopup } from '@/components';
import { getProfile } from '@/features/account/actions';
import { setUriLiveChat, toggleLiveChat } from '@/features/chat/liveChatActions';
import { CONST } from '@/config/CONST';
import { isSuccessInAppReview } from '@/features/rating/inAppReview';
import { ratingPopup } from '@/features/rating/ratingPopup';
import { isIos, openLink } from '@/libraries';
import { AppRouteNavigate, AppRoutePush, AppRoutePushStack, AppRouteReset, isRouteOpen } from '@/navigation/reference';
import { homeRouteOf, runtimeRoute, type RouteEntry } from '@/navigation/routes';
import { setSurveyUrl } from '@/store/slices/survey';
import { store } from '@/store/store';
import { ACC_PAID, DL_LIVECHAT_REQSIM_ACTIVEUSER } from '@/utils/constants';
import { handleAsync } from '@/utils/values';
import { isFromInbox, isSubscriber } from './conditions';
import type { LinkRun } from './types';

const isOnInbox = ({ option }: LinkRun) => option.page === 'NOTIFICATION';

export async function openChat({ profile }: LinkRun) {
  void Analytic.onLoadChatbyNotif();
  // The chat address is awaited first, so the chat isn't toggled while that dispatch is still
  // pending.
  await store.dispatch(setUriLiveChat({ code: '10', payload: { page: homeRouteOf(profile) } }));
  await store.dispatch(toggleLiveChat());
}

/**
 * Both answers end in a fresh profile. Only a yes opens the store page, and that is awaited before
 * the profile is asked for.
 */
async function onRatingAnswer(wantsToRate: boolean) {
  void Analytic.onRatingPopupOpen();
  if (wantsToRate) await handleAsync(openLink(CONST.url.store));
  await handleAsync(store.dispatch(getProfile()));
}

export async function askToRate({ dispatch }: LinkRun) {
  // The popup is the fallback: a truthy result from the in-app review ends the step here.
  if (await dispatch(isSuccessInAppReview)) return;
  store.dispatch(ratingPopup(onRatingAnswer));
}

/**
 * A link without ticketId passes 0. Outside the inbox PROFILE goes beneath the list, giving
 * DASHBOARD > PROFILE > TICKETLIST.
 */
export function openTickets(run: LinkRun) {
  const tickets: RouteEntry = {
    name: runtimeRoute('TICKETLIST'),
    params: { ticketId: run.params.ticketId ?? 0, isNotification: true },
  };
  AppRoutePushStack(isFromInbox(run) ? [tickets] : [{ name: 'PROFILE' }, tickets]);
}

export function openAnswer(run: LinkRun) {
  const { alias } = run.params;
  if (isOnInbox(run)) return AppRoutePushStack([{ name: runtimeRoute('FAQDETAIL'), params: run.params }]);
  // Outside the inbox the whole stack is replaced, and the answer gets the alias alone instead of
  // all link parameters.
  AppRouteReset({
    routes: [
      { name: 'DASHBOARD', params: { screen: 'THELATEST' } },
      { name: 'PROFILE' },
      { name: 'FAQ' },
      { name: 'FAQDETAIL', params: { alias } },
    ],
  });
}

export function openNewSim(run: LinkRun) {
  const status: RouteEntry = { name: 'STATUSREQUEST', params: { isDeeplink: true } };
  AppRoutePushStack(isOnInbox(run) ? [{ name: 'PROFILE' }, status] : [status]);
}

export function openSimOfSubscriber(run: LinkRun) {
  const status: RouteEntry = {
    name: 'STATUSREQUEST',
    params: { isDeeplink: true, deeplinkType: DL_LIVECHAT_REQSIM_ACTIVEUSER },
  };
  AppRoutePushStack(isOnInbox(run) ? [{ name: 'PROFILE', params: { isNotifRequestSim: true } }, status] : [status]);
}

export function openSimDelivery(run: LinkRun) {
  const { accountStatus, isActivated, isRequestSIM, isRequestSIMSuccess } = run.profile;
  // A requested SIM on an account that isn't activated is not due, unless accountStatus is
  // ACC_PAID. A request that has already succeeded stops the step in either case.
  const isDue = (isRequestSIM && isActivated) || accountStatus === ACC_PAID;
  if (isRequestSIMSuccess || !isDue || !isFromInbox(run)) return;
  AppRoutePushStack([{ name: homeRouteOf(run.profile) }, { name: 'DELIVERYOPTION', params: { requestNewSIM: true } }]);
}

/** An editor that is open already keeps what was typed. */
export const openProfileEditor = () =>
  isRouteOpen('EDITPROFILE')
    ? AppRouteNavigate('EDITPROFILE')
    : AppRoutePushStack([{ name: 'PROFILE' }, { name: 'EDITPROFILE' }]);

/** The message may be old, and so may the stored profile. Without an answer the numbers count as missing. */
export async function openIdentityNumbers(run: LinkRun) {
  const profile = await run.dispatch(underCover(aside(getProfile())));
  if (profile?.isCompleteNikNokk) {
    return run.dispatch(
      showPopup({ type: 'successUpdate', title: 'popup.title.identityComplete', desc: 'popup.desc.identityComplete' }),
    );
  }
  // From the inbox the form opens at once. Elsewhere the inbox opens first, as in DASHBOARD >
  // NOTIFICATION.
  AppRoutePushStack(
    isFromInbox(run)
      ? [{ name: 'PREPAIDREGISTRATION' }]
      : [{ name: homeRouteOf(run.profile) }, { name: 'NOTIFICATION' }],
  );
}

export function openSurvey({ params, profile }: LinkRun) {
  // Stored before the page opens. A link without an address leaves the earlier one in place, and
  // for a non-subscriber the address is stored though no page opens.
  if (params.link) store.dispatch(setSurveyUrl(params.link));
  if (isSubscriber(profile)) AppRoutePushStack([{ name: 'SURVEY' }]);
}

export function openSpeedTest({ params }: LinkRun) {
  if (isIos) return;
  // The way back leads to the chat, also when the page lies beneath that already.
  AppRoutePush('SPEEDTESTPROCESS', { isLiveChat: params.from === 'livechat' });
}
