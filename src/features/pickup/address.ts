import { API } from '@/api/API';
import type { RequestPayload } from '@/api/types';
import type { Thunk } from '@/store/types';
import type { GeocodingResult } from '@/utils/places';

export const ADDRESS_NOT_FOUND = 'address_coord_not_found';

export const getAddressFromLoc =
  ({ requiredType, ...payload }: RequestPayload & { requiredType?: string }): Thunk<GeocodingResult> =>
  async () => {
    const answer = await API.getAddressFromLatLng<{ results?: GeocodingResult[] }>(payload).catch(() =>
      Promise.reject(),
    );
    if (!answer?.results?.length) throw ADDRESS_NOT_FOUND;
    const hasType = ({ address_components }: GeocodingResult) =>
      address_components?.some(({ types }) => types.some(type => type === requiredType));
    return answer.results.find(hasType) ?? answer.results[0];
  };
