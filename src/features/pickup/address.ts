import { API } from '@/api/API';
import type { RequestPayload } from '@/api/types';
import type { Thunk } from '@/store/types';
import type { GeocodingResult } from '@/utils/places';

export const getAddressFromLoc =
  ({ requiredType, ...payload }: RequestPayload & { requiredType?: string }): Thunk<GeocodingResult> =>
  async () => {
    const answer = await API.getAddressFromLatLng<{ results?: GeocodingResult[] }>(payload).catch(() =>
      Promise.reject(),
    );
    if (!answer?.results?.length) throw 'address_coord_not_found';
    const hasType = ({ address_components }: GeocodingResult) =>
      address_components?.some(({ types }) => types.some(type => type === requiredType));
    return answer.results.find(hasType) ?? answer.results[0];
  };
