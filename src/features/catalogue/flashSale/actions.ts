import { failureText } from '@/analytics/failure';
import { isSuccess, isSuccessAsNumberOrText } from '@/api/answers';
import { API } from '@/api/API';
import { isServerFault, ownAnswer } from '@/api/failures';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import type { ProductId, ProductKind } from '@/store/catalogueRecords';
import {
  clearDataFlashSale,
  setBannerFlashSale,
  setPackageFlashSale,
  setToppingFlashSale,
  type FlashSaleBanner,
  type FlashsaleState,
} from '@/store/slices/flashsale';
import { setProductType } from '@/store/slices/products';
import type { AppDispatch, Thunk } from '@/store/types';
import { PACKAGE, TOPPING } from '@/utils/constants/orders';
import { byId, failingAsText, kindsOf, SERVER_ERROR } from '../loading';
import { transformBannerFlashSale, transformPackageFlashSale, type FlashSaleCampaign } from './records';

type CampaignAnswer = ApiResponseBody<FlashSaleCampaign[]>;

/** Without a campaign it is the server's answer, which has no `banner`. */
export type FlashSaleResult = Omit<FlashsaleState, 'isKnown'> | (CampaignAnswer & { banner?: undefined });

type Reminder = { campaign_id: ProductId; reminder_status: boolean | number };

function storeEarliest(dispatch: AppDispatch, answer: CampaignAnswer): FlashSaleResult {
  const data = [...answer.data].sort((a, b) => Number(a.start_time) - Number(b.start_time) || 0);
  const campaign = data.at(0);
  if (!campaign?.items) {
    dispatch(clearDataFlashSale());
    return { ...answer, data };
  }

  const { items, product_id: flashSaleId, campaign_id: campaignId } = campaign;
  const itemsOf = (productType: ProductKind) =>
    byId(
      (items[`${productType}s`] ?? []).map(item =>
        transformPackageFlashSale(item, { flashSaleId, productType, campaignId }),
      ),
    );
  const sale = {
    banner: [transformBannerFlashSale(campaign)],
    packageDataFS: itemsOf(PACKAGE),
    toppingDataFS: itemsOf(TOPPING),
  };

  dispatch(setBannerFlashSale(sale.banner));
  dispatch(setPackageFlashSale(sale.packageDataFS));
  dispatch(setToppingFlashSale(sale.toppingDataFS));
  dispatch(setProductType({ ...kindsOf(sale.packageDataFS, PACKAGE), ...kindsOf(sale.toppingDataFS, TOPPING) }));
  return sale;
}

export const getCampaignFlashSale =
  (payload?: RequestPayload): Thunk<FlashSaleResult> =>
  async dispatch => {
    // Without an answer the sale goes on, and its items stay in the basket.
    const request = { ...payload, failsOn: isServerFault, isShowDefaultErrorPopup: false };
    const answer = await failingAsText(async () => ownAnswer(await API.getCampaignFlashSale<CampaignAnswer>(request)));
    try {
      if (isSuccess(answer)) return storeEarliest(dispatch, answer);
    } catch (failure) {
      dispatch(clearDataFlashSale());
      console.log('ERR GET CAMPAGIN', failureText(failure));
      throw JSON.stringify(failure);
    }
    dispatch(clearDataFlashSale());
    throw SERVER_ERROR;
  };

export const getReminderFlashSale =
  (payload: RequestPayload & { body: { msisdn: string } }): Thunk<FlashSaleBanner[]> =>
  async (dispatch, getState) => {
    const answer = await failingAsText(() =>
      API.getReminderFlashSale<ApiResponseBody<{ campaign_ids: Reminder[] }>>(payload),
    );
    if (!isSuccessAsNumberOrText(answer)) throw 'err';
    return failingAsText(() => {
      const banners = getState().flashsale.banner.map(banner => {
        const reminder = answer.data.campaign_ids.find(
          ({ campaign_id: id }) => String(id) === String(banner.campaignId),
        );
        if (!reminder) throw 'no reminder for this campaign';
        return { ...banner, reminderStatus: reminder.reminder_status };
      });
      dispatch(setBannerFlashSale(banners));
      return banners;
    });
  };

export const setRemainderFlashSale =
  (payload: { body: Reminder & { msisdn: string } }): Thunk<unknown> =>
  async () => {
    const answer = await failingAsText(() => API.setReminderFlashSale(payload));
    if (!isSuccessAsNumberOrText(answer)) throw answer;
    return answer.data;
  };

/** Fails only without an answer: that there is no sale is one. */
export const fetchSale =
  (payload?: RequestPayload): Thunk<FlashSaleResult | undefined> =>
  dispatch =>
    dispatch(getCampaignFlashSale(payload)).catch((failure: unknown) => {
      if (failure !== SERVER_ERROR) throw failure;
      return undefined;
    });

export const fetchRenewSale = () => fetchSale({ path: 'vodazo' });
