/*
 * Applies taps on a join page's flash sale to the order and builds the analytics fields that go
 * with them. A sale package replaces the regular one, while sale add-ons are toggled in the cart
 * beside the regular add-ons. Both groups take their prices from the sale's own product data.
 */
import { Analytic } from '@/analytics/Analytic';
import { pricedGroup } from '@/features/catalogue/detail/steps';
import { clockUntil } from '@/features/catalogue/flashSale/countdown';
import type { ProductId, ProductKind } from '@/store/catalogueRecords';
import type { FlashSaleBanner, FlashSaleItem } from '@/store/slices/flashsale';
import { orderPackage, setOrderAddonFSToCart, setOrderPackageFS } from '@/store/slices/order';
import type { Thunk } from '@/store/types';

export const saleCardFields = (sale: FlashSaleBanner | undefined, kind: ProductKind) => ({
  card_title: sale?.bannerSmall[kind].titleActive,
  card_id: sale?.campaignId,
  end_time: clockUntil(sale?.endFSTime),
});

export function reportItemPress({ id, planName }: FlashSaleItem, isTopping: boolean, sale?: FlashSaleBanner) {
  const end_time = clockUntil(sale?.endFSTime);
  if (isTopping) Analytic.onClickFSRoduzTopping({ topping_id: id, topping_name: planName, end_time });
  else Analytic.onClickPackageFSRoduz({ package_id: id, package_name: planName, end_time });
}

/** A join order holds one package. */
export const selectSalePackage =
  (id: ProductId): Thunk =>
  async (dispatch, getState) => {
    // The regular package is emptied along with its price, or the order would hold it next to the
    // sale's.
    dispatch(orderPackage({ data: {}, price: 0 }));
    dispatch(setOrderPackageFS(pricedGroup({ [id]: true }, getState().flashsale.packageDataFS)));
  };

export const selectAddonHandler =
  (id: ProductId): Thunk =>
  async (dispatch, getState) => {
    const { order, flashsale } = getState();
    // A held add-on drops out and another joins the rest; either way the whole group is priced
    // again.
    const { [id]: isHeld, ...others } = order.cart.addonFS ?? {};
    dispatch(setOrderAddonFSToCart(pricedGroup(isHeld ? others : { ...others, [id]: true }, flashsale.toppingDataFS)));
  };
