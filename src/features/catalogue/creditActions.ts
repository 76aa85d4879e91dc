/*
 * Loads credit records, indexes them by product name, stores them and also returns them to the
 * caller. The two exported actions differ only in the API operation they pass to the shared
 * loader.
 */
import { dataOf } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, Operation, RequestPayload } from '@/api/types';
import type { CreditItem } from '@/store/catalogueRecords';
import { setCredits } from '@/store/slices/products';
import type { Thunk } from '@/store/types';

const loadCredits =
  (operation: Operation, payload?: RequestPayload): Thunk<Record<string, CreditItem>> =>
  async dispatch => {
    try {
      const records = dataOf(await operation<ApiResponseBody<CreditItem[]>>(payload));
      // When two records share a product_name, the later one replaces the earlier.
      const credits = Object.fromEntries(records.map(credit => [credit.product_name, credit]));
      dispatch(setCredits(credits));
      return credits;
    } catch {
      // Callers receive this plain string, not an Error, whatever failed in the block above.
      throw 'not_found';
    }
  };

export const getCredits = (payload?: RequestPayload) => loadCredits(API.getCreditsData, payload);
export const getCreditsGift = (payload?: RequestPayload) => loadCredits(API.getGiftCredits, payload);
