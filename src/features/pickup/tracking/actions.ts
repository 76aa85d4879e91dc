import { isSuccess, isSuccessAsNumberOrText } from '@/api/answers';
import { API } from '@/api/API';
import type { ApiResponseBody, RequestPayload } from '@/api/types';
import type { Thunk } from '@/store/types';
import type { InstantCourierTracking, ShipmentTracking, TrackingGuide, TrackingStep } from './records';

type ShipmentAnswer = ApiResponseBody<TrackingStep[]> & { awb?: string; shipping_type?: string };

export const getTrackingOrder =
  (payload: RequestPayload): Thunk<ShipmentTracking> =>
  async () => {
    const answer = await API.getTracking<ShipmentAnswer>(payload);
    if (!isSuccess(answer)) throw answer;
    return { awb: answer.awb, shippingType: answer.shipping_type, trackingList: answer.data };
  };

export const getTrackingGosend =
  (payload: RequestPayload): Thunk<InstantCourierTracking> =>
  async () => {
    const answer = await API.reqTrackingGosend<ApiResponseBody<InstantCourierTracking>>(payload);
    if (!isSuccessAsNumberOrText(answer)) throw answer;
    return answer.data;
  };

export const getTrackingGuide =
  (payload: RequestPayload): Thunk<TrackingGuide> =>
  async () => {
    const answer = await API.getTrackingGuide<ApiResponseBody<TrackingGuide | null>>(payload);
    if (!answer.data) throw answer;
    return answer.data;
  };
