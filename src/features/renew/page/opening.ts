import { useEffectEvent, useLayoutEffect } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { dynatrace } from '@/analytics/dynatrace';
import { insider } from '@/analytics/insider';
import { useErrand, useLoad, useReturnTime, useScreenCalls } from '@/components';
import { fetchRenewSale, getReminderFlashSale } from '@/features/catalogue/flashSale/actions';
import { useFlashSaleCountdown } from '@/features/catalogue/flashSale/countdown';
import { clearEndedOffers, useSaleInBasket } from '@/features/catalogue/flashSale/endedSale';
import { useLocationGrant } from '@/features/nearby/useLocationGrant';
import { syncDraftToCart } from '@/features/orders/orderHelper';
import { shopPage } from '@/features/payment/basketPage';
import { isSwitchOn } from '@/features/settings/switches';
import { isRouteOpen } from '@/navigation/reference';
import { useAppDispatch } from '@/store/hooks';
import { doNothing } from '@/store/shapes';
import { clearDataFlashSale } from '@/store/slices/flashsale';
import { clearCart, clearDetailGift, clearOrderDraft } from '@/store/slices/order';
import type { Thunk } from '@/store/types';
import { DL_VODAZO_TOPPING } from '@/utils/constants/links';
import { handleAsync } from '@/utils/values';
import { useOffersInBasket } from '../basket/selection';
import type { ShopLink } from '../VodazoContext';
import { startLocationOffers } from './locationOffers';

export interface Opening {
  link: ShopLink;
  firstTab?: string;
  isEdit: boolean;
  isFromNonTelco: boolean;
  isFlashSale: boolean;
}

const isFresh = ({ isEdit, isFromNonTelco }: Opening) => !isEdit && !isFromNonTelco;

const startBasket =
  (opening: Opening): Thunk =>
  async dispatch => {
    if (opening.isEdit) return dispatch(syncDraftToCart());
    if (opening.isFromNonTelco) return;
    dispatch(clearCart());
    dispatch(clearDetailGift());
    insider.clearCart();
    const { slugValue, promoCategory, type } = opening.link;
    const keepsDraft = slugValue && (promoCategory || type === DL_VODAZO_TOPPING);
    if (!keepsDraft) dispatch(clearOrderDraft());
  };

const loadSale =
  (opening: Opening, isGiven: boolean): Thunk =>
  async (dispatch, getState) => {
    if (!isSwitchOn(getState().setting.featureStatus, 'FLASHSALE', 'vodazo')) return;
    if (!isGiven || !getState().flashsale.isKnown) await dispatch(fetchRenewSale());
    const { flashsale, profile } = getState();
    if (isFresh(opening) && flashsale.banner.length > 0) {
      void handleAsync(dispatch(getReminderFlashSale({ body: { msisdn: profile.phone } })));
    }
  };

/** The shop's start, and the sale's course while the shop is in front. */
export function useOpening(opening: Opening) {
  const dispatch = useAppDispatch();
  const { ask } = useScreenCalls();
  // Over the goods shop it adds to the same purchase, so that the courier chosen there stays.
  const isOverGoods = opening.isFromNonTelco && isRouteOpen('NONTELCOSHOP');
  useErrand(undefined, isOverGoods ? undefined : shopPage(opening.isEdit));

  // Before the first paint and before any answer: no old basket shows, and nothing just chosen is cleared.
  const start = useEffectEvent(() => {
    Analytic.onDidMountPackageVODAZO();
    const action = dynatrace.userOpenTopupPage();
    insider.onLoadVodazoPage();
    void dispatch(startBasket(opening));
    return () => void action?.leaveAction();
  });
  useLayoutEffect(() => start(), []);
  useLoad(startLocationOffers(opening.firstTab), { enabled: isFresh(opening) });
  useLocationGrant(() => dispatch(startLocationOffers()));

  // The home page has loaded it when the shop opens, but learns of no other while the shop lies over it.
  const isGiven = useReturnTime() === 0 && !opening.isFlashSale;
  const sale = useLoad(loadSale(opening, isGiven));
  useFlashSaleCountdown({
    refetch: () => ask(fetchRenewSale(), { onFail: doNothing }),
    onEnd: () => dispatch(clearDataFlashSale()),
  });
  useSaleInBasket(sale.isLoading, clearEndedOffers);
  useOffersInBasket();
}
