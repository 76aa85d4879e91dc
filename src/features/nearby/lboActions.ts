import { isSuccessAsNumberOrText } from '@/api/answers';
import { API } from '@/api/API';
import { isServerFault, isServersOwn } from '@/api/failures';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import type { Language } from '@/languages/types';
import type { Bilingual } from '@/store/shapes';
import {
  setCurrentLocation,
  setLboBannerConfig,
  setLBOCampaignList,
  setLboLoading,
  setLboLost,
  setLboResetData,
  setLBPCampaignList,
  setNearbyOffering,
  type NearbyOffering,
} from '@/store/slices/lbo';
import { setLboDataToBundleData } from '@/store/slices/products';
import type { Thunk } from '@/store/types';
import {
  toLboLists,
  transformEventList,
  transformLboBannerConfig,
  transformLBPList,
  type ServerEntryPoints,
  type ServerNearbyEvent,
  type ServerOfferCampaign,
  type ServerPromotionGroup,
} from './lboTransformers';

/** `type` "vodazo" asks for the renew journey, any other for the join journey. */
export type LboRequest = RequestPayload & { body: { lat: number; long: number } };

type Offers = { is_lbo?: true; campaigns: ServerOfferCampaign[] };

/** What is on where no offers apply. */
type Promotions = {
  is_lbo: false;
  campaigns: ServerPromotionGroup[];
  events: ServerNearbyEvent[];
  lbp_image: string;
} & {
  [Name in 'lbp_title' | 'lbp_desc']?: Bilingual | null;
};

export type LboAnswer = ApiResponseBody<{ city?: string } & (Offers | Promotions)> & {
  entry_points?: ServerEntryPoints;
};

const nothingNearby: NearbyOffering = {
  events: [],
  lbpTitle: { id: '', en: '' },
  lbpDescription: { id: '', en: '' },
  lbpImage: '',
};

export const hasOffers = (data: Offers | Promotions): data is Offers =>
  data.is_lbo === undefined || Boolean(data.is_lbo);

const nearbyOf = (data: Promotions, language: Language): NearbyOffering => ({
  events: transformEventList(data.events, language),
  lbpTitle: data.lbp_title ?? nothingNearby.lbpTitle,
  lbpDescription: data.lbp_desc ?? nothingNearby.lbpDescription,
  lbpImage: data.lbp_image,
});

export const getLBOCampaign =
  (request: LboRequest): Thunk<LboAnswer> =>
  async (dispatch, getState) => {
    dispatch(setLboLoading(true));
    try {
      const operation = request.type === 'vodazo' ? API.getLboCampaignVodazo : API.getLboCampaignRoduz;
      const answer = await operation<LboAnswer>({ ...request, failsOn: isServerFault, isShowDefaultErrorPopup: false });
      if (answer.entry_points) dispatch(setLboBannerConfig(transformLboBannerConfig(answer.entry_points)));
      if (!isSuccessAsNumberOrText(answer)) throw answer;

      const { data } = answer;
      const language = getState().profile.languagePreference;
      dispatch(setCurrentLocation({ city: data.city }));
      // All is built before any of it is stored, so a malformed answer leaves no halves.
      const lists = toLboLists(hasOffers(data) ? data.campaigns : []);
      const promotions = hasOffers(data) ? [] : transformLBPList(data.campaigns, language);
      const nearby = hasOffers(data) ? nothingNearby : nearbyOf(data, language);
      dispatch(setLBPCampaignList(promotions));
      dispatch(setNearbyOffering(nearby));
      dispatch(setLBOCampaignList(lists));
      dispatch(setLboDataToBundleData(lists));
      dispatch(setLboLost(false));
      return answer;
    } catch (failure) {
      dispatch(setLboResetData());
      // The server's own refusal may be its word that there are none.
      dispatch(setLboLost(!isServersOwn(failure)));
      throw failure;
    } finally {
      dispatch(setLboLoading(false));
    }
  };
