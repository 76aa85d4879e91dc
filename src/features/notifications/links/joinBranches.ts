import { Analytic } from '@/analytics/Analytic';
import { underCover } from '@/api/underCover';
import { asNewErrand, showPopup } from '@/components';
import { getProfileGuest } from '@/features/account/actions';
import { findingNewest, resumeJourney } from '@/features/activation/insight/joinOrder';
import { offersActivation } from '@/features/activation/insight/rule';
import { navigateToActivateSIM } from '@/features/activation/insight/steps';
import { fetchRenewSale } from '@/features/catalogue/flashSale/actions';
import { getOrderDetail } from '@/features/orders/actions';
import { AppRouteNavigate, AppRoutePushStack, AppRouteReset } from '@/navigation/reference';
import { homeRouteOf, RouteConstant, runtimeRoute, type RouteEntry } from '@/navigation/routes';
import { setReferralCode } from '@/store/slices/referral';
import { store } from '@/store/store';
import {
  ACC_ORDERED,
  DL_FLASHSALE,
  DL_RODUZ_PACKAGE,
  DL_RODUZ_TOPPING,
  DL_SELECT_TOPPING,
  DL_SIGNUP,
  NO_TRANSACTION,
} from '@/utils/constants';
import { handleAsync, isEmpty } from '@/utils/values';
import { hasSwitch, isAccountStatusAllowedAutoSelecRODUZ, isFromInbox, isSubscriber } from './conditions';
import { shopEntry } from './shopEntry';
import type { LinkRun } from './types';

const { CHOOSEPACKAGE, DASHBOARDGUEST, DASHBOARDIJOIN, ONBOARDING, REFERRALLANDINGPAGE } = RouteConstant;

const NEVER_FROM_INBOX: (string | undefined)[] = [DL_RODUZ_PACKAGE, DL_RODUZ_TOPPING, DL_SIGNUP];

const packageChoice = ({ params }: LinkRun) => ({
  name: CHOOSEPACKAGE,
  params: {
    planId: params.planId,
    autoSelectType: params.type,
    isSelectBundle: true,
    isNotShowingPopupReferral: true,
  },
});

const openPackageChoice = (run: LinkRun) => AppRoutePushStack([packageChoice(run)]);

const tellSaleIsOver = () =>
  store.dispatch(showPopup({ type: 'unknown', title: 'flashsale.popupTimeUp.title', desc: 'catalogue.gone.desc' }));

async function openFlashSale({ dispatch, option }: LinkRun) {
  const [found, failure] = hasSwitch('FLASHSALE', 'vodazo')
    ? await handleAsync(dispatch(underCover(fetchRenewSale())))
    : [];
  // A message stays in the inbox for longer than its sale lasts, and still leads to the shop.
  if (failure && option.page !== 'NOTIFICATION') throw failure;
  const hasSale = !isEmpty(found?.banner?.[0]);
  const sale: RouteEntry[] = hasSale ? [{ name: 'VODAZOFLASHSALE' }] : [];
  // The shop opens beneath the sale, where it begins no errand by itself.
  await dispatch(
    asNewErrand(async () => {
      AppRoutePushStack([shopEntry('VODAZOPACKAGE'), ...sale]);
      if (!hasSale && !failure) tellSaleIsOver();
    }),
  );
}

function openShop(run: LinkRun, show: (tab: RouteEntry) => void) {
  if (run.params.type === DL_FLASHSALE) return openFlashSale(run);
  show(shopEntry(run.params.type === DL_SELECT_TOPPING ? 'VODAZOTOPPING' : 'VODAZOPACKAGE'));
}

function openFromInbox(run: LinkRun) {
  const title = run.option.state?.title;
  if (title) void Analytic.onClickNotifFS({ notif_title: title });
  if (isFromInbox(run) && NEVER_FROM_INBOX.includes(run.params.type)) return;
  if (!run.hasSession) return AppRouteReset({ routes: [{ name: ONBOARDING }, packageChoice(run)] });
  if (isSubscriber(run.profile)) return openShop(run, tab => AppRoutePushStack([tab]));
  // The shop sells only to a line that is active.
  if (isAccountStatusAllowedAutoSelecRODUZ(run.profile)) openPackageChoice(run);
  else AppRouteNavigate(homeRouteOf(run.profile));
}

const openOnDashboard = (run: LinkRun) => openShop(run, tab => AppRouteReset({ routes: [{ name: 'DASHBOARD' }, tab] }));

export function openJoin(run: LinkRun) {
  switch (run.option.page) {
    case 'NOTIFICATION':
      return openFromInbox(run);
    case 'DASHBOARD':
      return openOnDashboard(run);
    case 'DASHBOARDIJOIN':
      return isAccountStatusAllowedAutoSelecRODUZ(run.profile) ? openPackageChoice(run) : undefined;
    default:
      return run.hasSession ? AppRouteReset({ routes: [{ name: homeRouteOf(run.profile) }] }) : openPackageChoice(run);
  }
}

export function openReferralLanding({ params, profile }: LinkRun) {
  store.dispatch(setReferralCode(params.code ?? ''));
  const home = Number(profile.id) === 0 ? ONBOARDING : DASHBOARDIJOIN;
  AppRouteReset({ routes: [{ name: home }, { name: REFERRALLANDINGPAGE }] });
}

export async function openAsGuest({ params, profile }: LinkRun) {
  if (Number(profile.id) !== 0 || profile.isActivated) return;
  await store.dispatch(getProfileGuest());
  const tab = params.tab && { screen: runtimeRoute(params.tab.toUpperCase()) };
  AppRoutePushStack([{ name: runtimeRoute(DASHBOARDGUEST), ...(tab && { params: tab }) }]);
}

export const resumeJoin =
  (...last: RouteEntry[]) =>
  async ({ profile, dispatch }: LinkRun) => {
    if (Number(profile.id) === 0 || profile.isActivated || profile.accountStatus !== ACC_ORDERED) return;
    await dispatch(
      // The page beneath keeps its order unless there is one to resume.
      asNewErrand(async dispatch => {
        const detail = await dispatch(underCover(findingNewest(getOrderDetail({ headers: { order_type: '' } }))));
        if (!detail.id || detail.isExpired === 1) throw NO_TRANSACTION;
        await dispatch(resumeJourney({ name: 'CHOOSEADDON' }, { name: 'CHOOSENUMBER' }, ...last));
      }),
    );
  };

/** Whoever has no active line yet gets there only while the home page offers it too. */
export function openActivation({ profile }: LinkRun) {
  if (isSubscriber(profile)) return AppRoutePushStack([{ name: 'ACTIVATESIMCARD' }]);
  if (offersActivation(store.getState().insight.type)) return store.dispatch(navigateToActivateSIM());
}
