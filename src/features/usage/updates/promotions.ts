/*
 * Checks the dashboard's promotion cards against the products on sale. The products are loaded by
 * kind, reduced to the advertised ones, and then used to filter the cards that go into the store.
 * The caller gets the same reduced maps back, so `productOf` can later find the product behind a
 * card.
 */
import { getPromoPackages } from '@/features/catalogue/packageActions';
import { getTopping } from '@/features/catalogue/toppingActions';
import type { BundleMap, ToppingMap } from '@/store/catalogueRecords';
import { setDashboardInsightLatest, type InsightLatestItem } from '@/store/slices/dashboard';
import type { Thunk } from '@/store/types';
import { ILP_PACKAGE_PROMO, ILP_TOPPING_PROMO } from '@/utils/constants';
import { handleAsync, ownEntry } from '@/utils/values';

/** The advertised products by their cards' `planId`; null until they have been asked for. */
export type Promotions = { packagePromo: BundleMap | null; toppingPromo: ToppingMap | null };

/**
 * Null means not asked yet; after a load a map with nothing in it is `{}`.
 */
export const noPromotions: Promotions = { packagePromo: null, toppingPromo: null };

export const productOf = <Item>(products: Record<string, Item> | null, { planId }: InsightLatestItem) =>
  ownEntry(products, planId);

/**
 * Object keys are strings, so a numeric `planId` of 42 has to become '42' to match. The default
 * covers the undefined left by a skipped or failed request.
 */
const advertised = <Item>(products: Record<string, Item> = {}, cards: InsightLatestItem[]) =>
  Object.fromEntries(Object.entries(products).filter(([id]) => cards.some(({ planId }) => String(planId) === id)));

/** Loads what the cards advertise, and drops each card whose product is not on sale. Never rejects. */
export const initProductPromo =
  (cards: InsightLatestItem[]): Thunk<Promotions> =>
  async dispatch => {
    const packageCards = cards.filter(({ type }) => type === ILP_PACKAGE_PROMO);
    const toppingCards = cards.filter(({ type }) => type === ILP_TOPPING_PROMO);
    const path = 'vodazo';
    // A kind without cards costs no request and stays undefined.
    const packages = packageCards.length > 0 ? dispatch(getPromoPackages({ path })) : undefined;
    // The toppings receive the pending package request as `after`, so the packages must be
    // dispatched first.
    const toppings = toppingCards.length > 0 ? dispatch(getTopping({ path, after: packages })) : undefined;
    // `handleAsync` turns a failure into part of its result, so one failed request does not take
    // the other kind's products with it.
    const [[packagesOnSale], [toppingsOnSale]] = await Promise.all([handleAsync(packages), handleAsync(toppings)]);
    const packagePromo = advertised(packagesOnSale, packageCards);
    const toppingPromo = advertised(toppingsOnSale, toppingCards);

    // Cards of any other type pass untouched. If package 1 is on sale and the topping request
    // fails, the cards [package 1, topping 2, news] become [package 1, news].
    function isOnSale(card: InsightLatestItem) {
      if (card.type === ILP_PACKAGE_PROMO) return productOf(packagePromo, card);
      return card.type !== ILP_TOPPING_PROMO || productOf(toppingPromo, card);
    }
    dispatch(setDashboardInsightLatest(cards.filter(isOnSale)));
    return { packagePromo, toppingPromo };
  };
