/*
 * Imitates a geocoding service using the table of areas, with answers shaped like Google's. The
 * searchable places are made once at load; a suggestion's id leads to placeDetail, while addressAt
 * starts from coordinates.
 */
import type { Call } from '../../kit';
import { areaAt, areas, hasEveryWord, type Area } from './areas';

const addressIn = (area: Area, street: string) =>
  `${street}, ${area.subDistrict}, Kec. ${area.district}, ${area.city}, ${area.province} ${area.zipCode}, Indonesia`;

function geocoded(area: Area, lat: number, lng: number) {
  // Derived from the coordinates, so the same spot gets the same number, from 1 to 98. For -6.1754
  // and 106.8272 it is 3143062 % 98 + 1 = 7.
  const houseNumber = 1 + (Math.round(Math.abs(lat + 3 * lng) * 10_000) % 98);
  const parts = {
    route: area.street,
    administrative_area_level_4: area.subDistrict,
    administrative_area_level_3: area.district,
    administrative_area_level_2: area.city,
    administrative_area_level_1: area.province,
    country: 'Indonesia',
    postal_code: area.zipCode,
  };
  return {
    formatted_address: addressIn(area, `${area.street} No. ${houseNumber}`),
    address_components: Object.entries(parts).map(([type, long_name]) => ({ long_name, types: [type] })),
    geometry: { location: { lat, lng } },
  };
}

/**
 * The first landmark lies on the centre and each further one a step to the south-east, with the
 * street itself last. Ids contain the position, so reordering landmarks changes them.
 */
const places = areas.flatMap(area =>
  [...area.landmarks, area.street].map((name, index) => ({
    id: `place-${area.zipCode}-${index}`,
    description: `${name}, ${area.subDistrict}, ${area.city}, ${area.province}, Indonesia`,
    detail: geocoded(area, +(area.latitude - index * 0.0007).toFixed(4), +(area.longitude + index * 0.0011).toFixed(4)),
  })),
);

export function suggestions({ query }: Call) {
  const predictions = places
    .filter(({ description }) => hasEveryWord(description, query.input ?? ''))
    .slice(0, 5)
    .map(({ id, description }) => ({ id, place_id: id, description }));
  return { status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions };
}

export function placeDetail({ query }: Call) {
  const place = places.find(({ id }) => id === query.placeid);
  return place ? { status: 'OK', result: place.detail } : { status: 'NOT_FOUND' };
}

export function addressAt({ query }: Call) {
  const area = areaAt(query.latlng);
  if (!area) return { status: 'ZERO_RESULTS', results: [] };
  // Keeps the coordinates asked for, not the area's centre. Splitting works here because areaAt
  // has already found an area from the same text.
  const [lat, lng] = query.latlng.split(',').map(Number);
  return { status: 'OK', results: [geocoded(area, lat, lng)] };
}
