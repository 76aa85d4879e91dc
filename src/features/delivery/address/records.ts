import type { ServerConditions } from '@/features/orders/couriers/records';
import { getGoogleAddress, type GeocodingResult } from '@/utils/places';
import { isEmpty } from '@/utils/values';

export type ZipCodeArea = Record<'kota' | 'kecamatan' | 'kelurahan' | 'kodepos', string> & {
  payment_condition?: ServerConditions | null;
};

export type Prediction = { id?: string; description: string; place_id: string };

export type PlaceSuggestion = { id?: string; name: string; placeId: string };

export type PlaceDetail = GeocodingResult & { geometry?: { location: { lat: number; lng: number } } };

export const mappingPredictions = ({ id, description, place_id }: Prediction): PlaceSuggestion => ({
  id,
  name: description,
  placeId: place_id,
});

export function mappingAddressDetail(result: PlaceDetail) {
  const { country, province, city, district, subdistrict, postalcode } = getGoogleAddress(result);
  const { lat, lng } = result.geometry?.location ?? { lat: 0, lng: 0 };
  return {
    address: result.formatted_address,
    latlong: `${lat},${lng}`,
    country,
    province,
    city,
    district,
    subDistrict: subdistrict,
    zipCode: postalcode,
  };
}

export type PlaceAddress = ReturnType<typeof mappingAddressDetail>;

/** An address names its place before the first comma. */
export const placeName = (address?: string) => (address ?? '').split(',')[0].trim();

export const hasAddress = (data?: { address?: string; zipCode?: string }) =>
  !isEmpty(data?.address) || !isEmpty(data?.zipCode);
