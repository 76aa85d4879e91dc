import { API } from '@/api/API';
import { isRecord, isSuccess } from '@/api/answers';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import type { Thunk } from '@/store/types';
import {
  mappingAddressDetail,
  mappingPredictions,
  type PlaceAddress,
  type PlaceDetail,
  type PlaceSuggestion,
  type Prediction,
  type ZipCodeArea,
} from './records';

const MOST_AREAS = 30;

export const searchAddressGoogle =
  (payload: RequestPayload): Thunk<PlaceSuggestion[]> =>
  async () => {
    const answer = await API.searchAddressGoogle<{ predictions?: Prediction[] }>(payload);
    if (!answer?.predictions) throw 'address_not_found';
    return answer.predictions.map(mappingPredictions);
  };

export const getAddressDetailGoogle =
  (payload: RequestPayload): Thunk<PlaceAddress> =>
  async () => {
    const answer = await API.getAddressDetail<{ status?: string; result?: PlaceDetail }>(payload);
    if (answer?.status !== 'OK' || !answer.result) throw 'address_detail_not_found';
    return mappingAddressDetail(answer.result);
  };

type ServedCities = { allowed_cities?: string };

export const getAllowedCities = (): Thunk<ServedCities> => async () => {
  const answer = await API.getAllowedCities<ApiResponseBody<ServedCities>>();
  if (!isSuccess(answer)) throw 'error';
  return answer.data;
};

export const getZipCodeList =
  (payload: RequestPayload): Thunk<ZipCodeArea[]> =>
  async () => {
    const answer = await API.getZipCodeList<ApiResponseBody<ZipCodeArea[]>>(payload);
    const areas = answer?.data;
    if (isSuccess(answer)) return areas.filter(isRecord).slice(0, MOST_AREAS);
    throw Array.isArray(areas) && areas.length === 0 ? 'location_not_found' : 'response_failed';
  };
