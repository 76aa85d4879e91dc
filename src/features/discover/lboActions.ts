import { isSuccessAsNumberOrText } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import { setCurrentLocation, setLBOCampaignList, setLboLoading, setLboResetData } from '@/store/slices/lbo';
import { setLboDataToBundleData } from '@/store/slices/products';
import type { Thunk } from '@/store/types';
import { toLboLists, type ServerOfferCampaign } from './lboTransformers';

/** `type` "vodazo" asks for the renew journey, any other for the join journey. */
export type LboRequest = RequestPayload & { body: { lat: number; long: number } };

export type LboAnswer = ApiResponseBody<{ city?: string; is_lbo?: boolean; campaigns: ServerOfferCampaign[] }>;

export const getLBOCampaign =
  (request: LboRequest): Thunk<LboAnswer> =>
  async dispatch => {
    dispatch(setLboLoading(true));
    try {
      const operation = request.type === 'vodazo' ? API.getLboCampaignVodazo : API.getLboCampaignRoduz;
      const answer = await operation<LboAnswer>(request);
      if (!isSuccessAsNumberOrText(answer)) throw answer;

      const { city, is_lbo: hasOffers = true, campaigns } = answer.data;
      dispatch(setCurrentLocation({ city }));
      const lists = toLboLists(hasOffers ? campaigns : []);
      dispatch(setLBOCampaignList(lists));
      dispatch(setLboDataToBundleData(lists));
      return answer;
    } catch (failure) {
      dispatch(setLboResetData());
      throw failure;
    } finally {
      dispatch(setLboLoading(false));
    }
  };
