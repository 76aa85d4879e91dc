import { Analytic } from '@/analytics/Analytic';
import { CONST } from '@/config/CONST';
import { showPackageNotice } from '@/features/catalogue/packageNotice';
import { openPhysicalVoucher } from '@/features/catalogue/physicalVoucher';
import { transactionReport } from '@/features/history/reports';
import { isLineSuspended } from '@/features/orders/simRequestStatus';
import { tellIfClosed } from '@/features/settings/partialMaintenance';
import { AppGetCurrentPage, AppRouteNavigate, AppRoutePush } from '@/navigation/reference';
import type { BundleItem } from '@/store/catalogueRecords';
import { setGiftType } from '@/store/slices/order';
import type { QuotaKind } from '@/store/slices/planRemaining';
import { forceCloseProductDetail, setProductDetail } from '@/store/slices/products';
import { setIsShowPopupSuspendReqSim } from '@/store/slices/setting';
import { setSelectedTransaction, type TransactionRecord } from '@/store/slices/transaction';
import type { AppDispatch, RootState, Thunk } from '@/store/types';
import { REQUEST_GIFT, type SEND_GIFT } from '@/utils/constants/gifting';
import { RECOMMENDATION_PACKAGE } from '@/utils/constants/orders';
import { dayjs } from '@/utils/time';

export type GiftType = typeof SEND_GIFT | typeof REQUEST_GIFT;

const leaveShop = () =>
  CONST.isLiteVersion ? AppRouteNavigate('PROFILE') : AppRouteNavigate('DASHBOARD', { screen: 'KTAINMENT' });

/** Answers whether a maintenance or a suspension stands between the user and the tab, and tells them so. */
export const announceObstacle = () => (dispatch: AppDispatch, getState: () => RootState) => {
  if (dispatch(tellIfClosed(['buying'], leaveShop))) return true;
  if (!isLineSuspended(getState())) return false;
  dispatch(setIsShowPopupSuspendReqSim(true));
  return true;
};

/** A package with a notice is bought only once that is accepted. */
export const chooseRecommendation =
  (item: BundleItem, buy: (item: BundleItem) => unknown): Thunk =>
  async (dispatch, getState) => {
    function goOn() {
      if (getState().products.detail.show) dispatch(forceCloseProductDetail());
      buy(item);
    }
    if (item.isPopup) dispatch(showPackageNotice(item, goOn));
    else goOn();
  };

export const showRecommendation =
  (item: BundleItem, buy: (item: BundleItem) => unknown): Thunk =>
  async dispatch => {
    dispatch(
      setProductDetail({
        data: item,
        type: RECOMMENDATION_PACKAGE,
        closeOnPress: !item.isPopup,
        onPressPrimary: () => dispatch(chooseRecommendation(item, buy)),
      }),
    );
  };

export const onSelectTransaction =
  (record: TransactionRecord): Thunk =>
  async dispatch => {
    dispatch(setSelectedTransaction(record));
    Analytic.onClickCardTrxDashboard(transactionReport(record));
    AppRouteNavigate('TRANSACTIONDETAIL');
  };

export const navigateToTransactionList = (): Thunk => async (_, getState) => {
  Analytic.onClickSeeAllTrxDashboard({
    user_id: getState().profile.id,
    timestamp: dayjs().format('HH:mm:ss DD/MM/YYYY'),
  });
  AppRouteNavigate('LASTACTIVITY');
};

const detailTabs = { data: 'DETAILDATA', addon: 'DETAILTOPPING', voice: 'DETAILVOICE' } as const;

export const navigateToDetailUsagePlan = (kind: QuotaKind = 'data') =>
  AppRouteNavigate('DETAILUSAGEPLAN', { screen: detailTabs[kind] });

export const navigateToGifting =
  (type: GiftType): Thunk =>
  async dispatch => {
    dispatch(setGiftType(type));
    if (type === REQUEST_GIFT) Analytic.onZavezRequestGift();
    else Analytic.onZavezSendGift();
    AppRouteNavigate(type === REQUEST_GIFT ? 'FORMREQUESTGIFT' : 'FORMGIFT');
  };

export const navigateToPhysicalVoucher = () => openPhysicalVoucher('onPhysicalVoucherClickZAVEZ');

export function navigateToRenewalSubscription() {
  Analytic.onAutoRenewaDashboardClick();
  AppRouteNavigate('AUTORENEWALSUBSCRIPTIONS');
}

/** Back from the help centre lands on the profile. */
export function onPressToggleLiveChat() {
  if (AppGetCurrentPage() !== 'USAGEPLAN') return;
  AppRoutePush('PROFILE');
  AppRouteNavigate('FAQ');
}
