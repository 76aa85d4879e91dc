import { isServerFault } from '@/api/failures';
import { SERVER_ERROR } from '@/features/catalogue/loading';
import { getPromoPackages } from '@/features/catalogue/packageActions';
import { getTopping } from '@/features/catalogue/toppingActions';
import type { BundleMap, ToppingMap } from '@/store/catalogueRecords';
import { setDashboardInsightLatest, type InsightLatestItem } from '@/store/slices/dashboard';
import type { Thunk } from '@/store/types';
import { ILP_PACKAGE_PROMO, ILP_TOPPING_PROMO } from '@/utils/constants';
import { handleAsync, ownEntry } from '@/utils/values';

/** The advertised products by their cards' `planId`; null until they have been asked for. */
export type Promotions = { packagePromo: BundleMap | null; toppingPromo: ToppingMap | null };

export const noPromotions: Promotions = { packagePromo: null, toppingPromo: null };

export const productOf = <Item>(products: Record<string, Item> | null, { planId }: InsightLatestItem) =>
  ownEntry(products, planId);

const advertised = <Item>(products: Record<string, Item>, cards: InsightLatestItem[]) =>
  Object.fromEntries(Object.entries(products).filter(([id]) => cards.some(({ planId }) => String(planId) === id)));

/** What is on sale. A refusal is an answer: nothing is. After none, what was known holds. */
async function answerOr<Item>(load: Promise<Record<string, Item>> | undefined, known: Record<string, Item> | null) {
  const [products, failure] = await handleAsync(load);
  const isLost = failure !== undefined && failure !== SERVER_ERROR;
  return { isLost, products: (products ?? (isLost && known)) || {} };
}

/** Loads what the cards advertise, and drops each card whose product is not on sale. Never rejects. */
export const initProductPromo =
  (cards: InsightLatestItem[], known = noPromotions): Thunk<Promotions & { isLost: boolean }> =>
  async dispatch => {
    const packageCards = cards.filter(({ type }) => type === ILP_PACKAGE_PROMO);
    const toppingCards = cards.filter(({ type }) => type === ILP_TOPPING_PROMO);
    const request = { path: 'vodazo', failsOn: isServerFault };
    const packages = packageCards.length > 0 ? dispatch(getPromoPackages(request)) : undefined;
    const after = handleAsync(packages);
    const toppings = toppingCards.length > 0 ? dispatch(getTopping({ ...request, after })) : undefined;
    const [onSale, toppingsOnSale] = await Promise.all([
      answerOr(packages, known.packagePromo),
      answerOr(toppings, known.toppingPromo),
    ]);
    const packagePromo = advertised(onSale.products, packageCards);
    const toppingPromo = advertised(toppingsOnSale.products, toppingCards);

    function isOnSale(card: InsightLatestItem) {
      if (card.type === ILP_PACKAGE_PROMO) return productOf(packagePromo, card);
      return card.type !== ILP_TOPPING_PROMO || productOf(toppingPromo, card);
    }
    dispatch(setDashboardInsightLatest(cards.filter(isOnSale)));
    return { packagePromo, toppingPromo, isLost: onSale.isLost || toppingsOnSale.isLost };
  };
