import { Analytic } from '@/analytics/Analytic';
import { navigateToLink } from '@/features/auth/guestModeHelper';
import { pricedGroup } from '@/features/catalogue/detail/steps';
import {
  getCampaignFlashSale,
  getReminderFlashSale,
  setRemainderFlashSale,
} from '@/features/catalogue/flashSale/actions';
import { dropEndedSale } from '@/features/catalogue/flashSale/endedSale';
import { readEventTitles, requestCalendarAccess, saveCalendarEvent } from '@/libraries';
import { doNothing } from '@/store/shapes';
import { clearDataFlashSale, type FlashSaleBanner, type FlashSaleItem } from '@/store/slices/flashsale';
import { setLoading } from '@/store/slices/modal';
import { setOrderAddonFSToCart, setOrderBundleFSToCart } from '@/store/slices/order';
import { clearPopUp, setPopUp } from '@/store/slices/popup';
import type { Thunk } from '@/store/types';
import { TOPPING } from '@/utils/constants/orders';
import { parseTime } from '@/utils/time';
import { handleAsync } from '@/utils/values';
import { clockUntil } from './reports';

const placeOf = ({ order }: FlashSaleItem) => parseInt(String(order), 10) || 0;
const isSoldOut = ({ remainingItem }: FlashSaleItem) => Number(remainingItem === 0);

export const inShelfOrder = (items: FlashSaleItem[]) =>
  [...items].sort((a, b) => isSoldOut(a) - isSoldOut(b) || placeOf(a) - placeOf(b));

const fetchReminder = (): Thunk => async (dispatch, getState) => {
  await handleAsync(dispatch(getReminderFlashSale({ body: { msisdn: getState().profile.phone } })));
};

export const refreshSale =
  (hasCover: boolean): Thunk =>
  async dispatch => {
    if (hasCover) dispatch(setLoading(true));
    await handleAsync(dispatch(getCampaignFlashSale({ path: 'vodazo' })));
    dispatch(dropEndedSale());
    await dispatch(fetchReminder());
  };

export const endSale = (): Thunk => async dispatch => {
  dispatch(clearDataFlashSale());
  dispatch(dropEndedSale());
  dispatch(clearPopUp());
  dispatch(
    setPopUp({
      isShow: true,
      type: 'default',
      title: 'flashsale.popupTimeUp.title',
      desc: 'flashsale.popupTimeUp.desc',
      leftButtonTitle: 'flashsale.popupTimeUp.button',
      onPressLeft: doNothing,
    }),
  );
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
    const { popup, isUnlimited, id } = item;
    const title = popup.title ?? '';
    const desc = popup.htmlDesc || popup.desc || '';
    const hasNotice = isUnlimited && (title || desc);
    if (!hasNotice || getState().order.cart.bundleFS?.[id]) return dispatch(toggleItem(item));
    dispatch(
      setPopUp({
        isShow: true,
        type: 'successUpdate',
        title,
        desc,
        translate: false,
        titleTranslate: false,
        isDescHtml: Boolean(popup.htmlDesc),
        onPressLink: navigateToLink,
        customImage: popup.img || '',
        leftButtonTitle: 'button.ok',
        onPressLeft: () => dispatch(toggleItem(item)),
        rightButtonTitle: 'button.later3',
        onPressRight: doNothing,
      }),
    );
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
    await dispatch(setRemainderFlashSale({ body }));
    void dispatch(fetchReminder());
    await noteInCalendar(sale);
    dispatch(
      setPopUp({
        isShow: true,
        type: 'notif-flashsale',
        title: 'flashsale.popupReminder.title',
        desc: 'flashsale.popupReminder.desc',
        leftButtonTitle: 'button.ok',
        onPressLeft() {
          Analytic.onClickOkeyRememberMe(report());
          Analytic.onLoadAllNotifOn({ start_time: report().start_time });
        },
      }),
    );
  };
