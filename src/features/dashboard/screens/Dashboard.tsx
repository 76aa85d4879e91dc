import { useEffect, useState } from 'react';
import { insider } from '@/analytics/insider';
import { useFocus, useForeground, useLoad, useReturnTime, useScreenCalls, useUpToDate } from '@/components';
import { ModalUpdateNikNokk } from '@/features/activation/views/ModalUpdateNikNokk';
import { fetchRenewSale } from '@/features/catalogue/flashSale/actions';
import { useFlashSaleCountdown } from '@/features/catalogue/flashSale/countdown';
import { CommunityEntry } from '@/features/community/CommunityEntry';
import type { DashboardValues } from '@/features/hosts/dashboard';
import { getNotificationInbox, getNotifPendingTrx } from '@/features/notifications/inboxActions';
import { usePendingLink } from '@/features/notifications/links/usePendingLink';
import { hasBoughtPackage, offerMissedRewardPromo } from '@/features/paymentStatus/result/rewardPromo';
import { getPlanRemaining } from '@/features/quota/actions';
import { useQuota } from '@/features/quota/useQuota';
import { useSwitch } from '@/features/settings/switches';
import { renewDoneMissions } from '@/features/stamps/loadStamps';
import { useLapse } from '@/features/startSettings/lineStanding';
import { exitApp } from '@/libraries';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { clearDataFlashSale } from '@/store/slices/flashsale';
import { clearOrderIdSelected } from '@/store/slices/order';
import { unasked } from '@/store/visits';
import { handleAsync } from '@/utils/values';
import {
  navigateToNotification,
  navigateToProfile,
  navigateToReferral,
  navigateToTopupPage,
  navigateToUpdateNikNokk,
  navigationToPackageFlashsale,
} from '../shortcuts';
import { initDashboardHandler, loadSale, postInitDashboardHandler, renewDashboard } from '../start/chain';
import { DashboardTabs } from '../tabs';
import { useHostValues } from '../useHostValues';
import { DashboardFrame } from '../views/DashboardFrame';

declare module '@/navigation/routes' {
  interface RouteParams {
    DASHBOARD: TabParams<'USAGEPLAN' | 'THELATEST' | 'KTAINMENT'> & {
      requestUpdateStatus?: boolean;
      accountExpired?: boolean;
    };
  }
}

function useFlashSale() {
  const dispatch = useAppDispatch();
  const calls = useScreenCalls();
  const [loadingGetFlashSale, setLoading] = useState(false);
  useFlashSaleCountdown({
    refetch() {
      setLoading(true);
      calls.ask(dispatch => handleAsync(dispatch(fetchRenewSale())).then(() => setLoading(false)));
    },
    onEnd: () => dispatch(clearDataFlashSale()),
  });
  return { bannerFlashSale: useAppSelector(state => state.flashsale.banner), loadingGetFlashSale };
}

/** Its only ways out are the form and leaving the app. */
function IdentityUpdate() {
  const name = useAppSelector(state => state.profile.name);
  const isIncomplete = useAppSelector(({ profile }) => profile.isActivated && !profile.isCompleteNikNokk);
  const isForced = useSwitch('FORCE_UPDATE_NIKNOKK');
  const [isAnswered, setAnswered] = useState(false);
  function openForm() {
    setAnswered(true);
    navigateToUpdateNikNokk();
  }
  const visible = isIncomplete && isForced && !isAnswered;
  return <ModalUpdateNikNokk visible={visible} name={name} onPress={openForm} onBackPress={exitApp} />;
}

export function Dashboard({ navigation, route }: ScreenProps<'DASHBOARD'>) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const host = useHostValues('THELATEST', getPlanRemaining);
  const flashSale = useFlashSale();
  const isActivated = useAppSelector(state => state.profile.isActivated);
  const hasSale = useSwitch('FLASHSALE', 'vodazo');
  const isActivating = useAppSelector(
    ({ insight: { type, typeList } }) => type === typeList.FAILED_ACTIVATION || type === typeList.PENDING_ACTIVATION,
  );

  useEffect(() => void insider.onVisitHomePage(), []);
  const accountExpired = Boolean(route.params?.accountExpired);
  // Quota and sale are stored with words and dates of the language that they were asked for in.
  const quota = useQuota({
    enabled: isActivated,
    key: language,
    asksAtOpening: true,
    isShown: host.currentRoute !== 'KTAINMENT',
  });
  const isStarting = useReturnTime() === 0;
  const start = useLoad(
    isStarting ? initDashboardHandler({ accountExpired, isInView: navigation.isFocused }) : renewDashboard(),
  );
  const isReady = start.data === true || start.hasFailed;
  useLapse(isReady);
  const sale = useLoad(loadSale(), { enabled: isActivated && hasSale, key: language });
  const end = useLoad(postInitDashboardHandler(navigation.isFocused), { enabled: isReady });
  useLoad(offerMissedRewardPromo(), { enabled: useAppSelector(hasBoughtPackage), reloadOnFocus: true });
  const pendingPayments = useUpToDate('pendingPayments', getNotifPendingTrx(), {
    enabled: isActivated,
    hasContent: true,
    asksAtOpening: true,
    isShown: host.currentRoute === 'THELATEST',
  });
  // The end of the start asks for the messages itself.
  useUpToDate('messages', getNotificationInbox(), { enabled: isReady && !end.isRunning, hasContent: true });
  useFocus(() => dispatch(clearOrderIdSelected()));
  // For whatever page on top pays stamps.
  useForeground(() => dispatch(unasked(renewDoneMissions)));
  usePendingLink('DASHBOARD');

  // A second tap would empty the catalogue under the shop that the first has opened.
  const values: DashboardValues = {
    ...host.values,
    ...flashSale,
    quota,
    isTopAwaited: pendingPayments.isRunning || (sale.isLoading && flashSale.bannerFlashSale.length === 0),
    isRenderNavbar: !isActivating,
    initUsagePlan() {
      sale.reload();
      pendingPayments.reload();
      return host.values.initUsagePlan();
    },
    navigateToTopupPage: (kind, page) => navigation.isFocused() && navigateToTopupPage(kind, page),
    navigationToPackageFlashsale: tab => navigation.isFocused() && navigationToPackageFlashsale(tab),
    navigateToProfile,
    navigateToReferral,
    navigateToNotification,
  };

  return (
    <DashboardFrame name="Dashboard" values={values} picture="img-bg-dashboard-lv1" isBusy={!isReady}>
      <DashboardTabs swipeEnabled={host.swipeEnabled} />
      {isReady && <IdentityUpdate />}
      <CommunityEntry />
    </DashboardFrame>
  );
}
