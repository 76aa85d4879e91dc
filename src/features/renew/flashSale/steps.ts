import { Analytic } from '@/analytics/Analytic';
import { underCover } from '@/api/underCover';
import { logFailure, showPopup } from '@/components';
import { pricedGroup } from '@/features/catalogue/detail/steps';
import { fetchRenewSale, getReminderFlashSale, setRemainderFlashSale } from '@/features/catalogue/flashSale/actions';
import { clockUntil } from '@/features/catalogue/flashSale/countdown';
import { hasNotice } from '@/features/catalogue/flashSale/stock';
import { showPackageNotice } from '@/features/catalogue/packageNotice';
import { readEventTitles, requestCalendarAccess, saveCalendarEvent } from '@/libraries';
import type { FlashSaleBanner, FlashSaleItem } from '@/store/slices/flashsale';
import { setOrderAddonFSToCart, setOrderBundleFSToCart } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { TOPPING } from '@/utils/constants/orders';
import { parseTime } from '@/utils/time';
import { handleAsync } from '@/utils/values';

const fetchReminder =
  (after?: Promise<unknown>): Thunk =>
  async (dispatch, getState) => {
    await handleAsync(dispatch(getReminderFlashSale({ after, body: { msisdn: getState().profile.phone } })));
  };

/** Rejects without an answer. */
export const refreshSale = (): Thunk => async dispatch => {
  const sale = dispatch(fetchRenewSale());
  void dispatch(fetchReminder(handleAsync(sale)));
  await sale;
};

const toggleItem =
  ({ id, planName, productType }: FlashSaleItem): Thunk =>
  async (dispatch, getState) => {
    const { order, flashsale } = getState();
    const [selection, records, toCart] =
      productType === TOPPING
        ? [order.cart.addonFS, flashsale.toppingDataFS, setOrderAddonFSToCart]
        : [order.cart.bundleFS, flashsale.packageDataFS, setOrderBundleFSToCart];
    // The sale may have been fetched anew while the item's notice was open.
    if (!records[id]) return;
    const { [id]: isHeld, ...others } = selection ?? {};
    if (!isHeld) {
      const end_time = clockUntil(flashsale.banner.at(0)?.endFSTime);
      Analytic.onClickAddItemFS({ package_id: id, Package_name: planName, end_time });
    }
    dispatch(toCart(pricedGroup(isHeld ? others : { ...others, [id]: true }, records)));
  };

export const pressItem =
  (item: FlashSaleItem): Thunk =>
  async (dispatch, getState) => {
    if (!hasNotice(item) || getState().order.cart.bundleFS?.[item.id]) return dispatch(toggleItem(item));
    dispatch(showPackageNotice(item, () => dispatch(toggleItem(item))));
  };

async function noteInCalendar({ campaignName: title, startFSTime, endFSTime }: FlashSaleBanner) {
  if (!(await requestCalendarAccess())) return;
  const startDate = parseTime(startFSTime).toISOString();
  const endDate = parseTime(endFSTime).toISOString();
  // The button is offered again whenever the reminder's state could not be fetched.
  if ((await readEventTitles(startDate, endDate)).includes(title)) return;
  await saveCalendarEvent({ title, startDate, endDate });
}

export const remindMe =
  (item: FlashSaleItem): Thunk =>
  async (dispatch, getState) => {
    const { flashsale, profile } = getState();
    const sale = flashsale.banner.at(0);
    if (!sale) return;
    const report = () => ({
      package_id: item.id,
      package_name: item.planName,
      start_time: clockUntil(sale.startFSTime),
    });
    Analytic.onClickRememberMeFS(report());
    Analytic.onLoadPopUpRememberMe(report());

    const body = { msisdn: profile.phone, campaign_id: sale.campaignId, reminder_status: 1 };
    await dispatch(underCover(setRemainderFlashSale({ body })));
    void dispatch(fetchReminder());
    // Only the server reminds for sure.
    await noteInCalendar(sale).catch(logFailure);
    dispatch(
      showPopup({
        type: 'notif-flashsale',
        title: 'flashsale.popupReminder.title',
        desc: 'flashsale.popupReminder.desc',
        onPressLeft() {
          Analytic.onClickOkeyRememberMe(report());
          Analytic.onLoadAllNotifOn({ start_time: report().start_time });
        },
      }),
    );
  };
