/*
 * Serves guests their catalogue from built-in lists instead of a request, writing it through the
 * same storing helpers and store shapes.
 */
import type { FlashSaleResult } from '@/features/catalogue/flashSale/actions';
import { SERVER_ERROR } from '@/features/catalogue/loading';
import { replaceList, storeToppings } from '@/features/catalogue/storing';
import type { BundleMap, ToppingMap } from '@/store/catalogueRecords';
import type { Thunk } from '@/store/types';
import { PROMO_PACKAGE } from '@/utils/constants/orders';
import { guestPromotions } from './guestPromotions';
import { guestToppings } from './guestToppings';

/**
 * The language is read at dispatch, so records already stored keep their old texts until this is
 * dispatched again.
 */
export const getPromoPackagesGuest = (): Thunk<BundleMap> => async (dispatch, getState) =>
  dispatch(replaceList(PROMO_PACKAGE, guestPromotions(getState().profile.languagePreference)));

/**
 * storeToppings is given dispatch and does the storing itself, so its result is not dispatched
 * here.
 */
export const getToppingGuest = (): Thunk<ToppingMap> => async dispatch => storeToppings(dispatch, guestToppings());

/** Guests are offered no sale. */
export const getCampaignFlashSaleGuest = (): Thunk<FlashSaleResult> => () => Promise.reject(SERVER_ERROR);
