import { isSuccessAsNumberOrText } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import {
  setCurrentLocation,
  setLboBannerConfig,
  setLBOCampaignList,
  setLboLoading,
  setLboResetData,
} from '@/store/slices/lbo';
import { setLboDataToBundleData } from '@/store/slices/products';
import type { Thunk } from '@/store/types';
import {
  toLboLists,
  transformLboBannerConfig,
  type ServerEntryPoints,
  type ServerOfferCampaign,
} from './lboTransformers';

/** `type` "vodazo" asks for the renew journey, any other for the join journey. */
export type LboRequest = RequestPayload & { body: { lat: number; long: number } };

export type LboAnswer = ApiResponseBody<{ city?: string; is_lbo?: boolean; campaigns: ServerOfferCampaign[] }> & {
  entry_points?: ServerEntryPoints;
};

export const getLBOCampaign =
  (request: LboRequest): Thunk<LboAnswer> =>
  async dispatch => {
    dispatch(setLboLoading(true));
    try {
      const operation = request.type === 'vodazo' ? API.getLboCampaignVodazo : API.getLboCampaignRoduz;
      const answer = await operation<LboAnswer>(request);
      if (answer.entry_points) dispatch(setLboBannerConfig(transformLboBannerConfig(answer.entry_points)));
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
