type Numeric = number | string;

interface Coordinates {
  latitude: Numeric;
  longitude: Numeric;
}

export interface GeocodingResult {
  address_components?: { long_name: string; types: string[] }[];
  formatted_address: string;
}

const MILES_PER_DEGREE = 60 * 1.1515;
const UNITS_PER_MILE: Record<string, number> = { K: 1.609344, N: 0.8684 };
const NEARBY_KILOMETRES = 2;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

export function getGoogleAddress({ address_components = [], formatted_address }: GeocodingResult) {
  const names = new Map(address_components.map(({ types, long_name }) => [types[0], long_name]));
  const named = (type: string) => names.get(type) ?? '';
  return {
    country: named('country'),
    province: named('administrative_area_level_1'),
    city: named('administrative_area_level_2'),
    district: named('administrative_area_level_3'),
    subdistrict: named('administrative_area_level_4'),
    address: named('route'),
    postalcode: named('postal_code'),
    fullAddress: formatted_address,
  };
}

/** Unit "K" is kilometres, "N" nautical miles, any other statute miles. */
export function getDistance(
  latitude1: Numeric,
  longitude1: Numeric,
  latitude2: Numeric,
  longitude2: Numeric,
  unit = '',
) {
  const [from, to] = [radians(Number(latitude1)), radians(Number(latitude2))];
  const across = radians(Number(longitude1) - Number(longitude2));
  if (from === to && across === 0) return 0;
  const cosine = Math.sin(from) * Math.sin(to) + Math.cos(from) * Math.cos(to) * Math.cos(across);
  const degrees = (Math.acos(Math.min(cosine, 1)) * 180) / Math.PI;
  return degrees * MILES_PER_DEGREE * (UNITS_PER_MILE[unit] ?? 1);
}

/** Copies of the points with their `distance` in kilometres, nearest first, those without a place last. */
export function createDistance<Point extends Coordinates & { distance?: Numeric | null }>(
  points: readonly Point[],
  user: Coordinates,
): (Point & { distance: Numeric })[] {
  const rank = (distance: Numeric) => (Number.isNaN(Number(distance)) ? Number.MAX_VALUE : Number(distance));
  return points
    .map(point => ({
      ...point,
      distance: point.distance || getDistance(point.latitude, point.longitude, user.latitude, user.longitude, 'K'),
    }))
    .sort((a, b) => rank(a.distance) - rank(b.distance));
}

export function printDistance(kilometres: Numeric) {
  const distance = Number(kilometres);
  if (Number.isNaN(distance)) return '';
  return distance < 1 ? `${(distance * 1000).toFixed(2)} m` : `${distance.toFixed(2)} km`;
}

/** A copy of the sorted points with up to `count` nearby ones of the preferred types in front. */
export function sortAndMovePickup<Point extends { type?: unknown; distance?: Numeric | null }>(
  points: readonly Point[],
  preferredTypes: readonly unknown[],
  count: number,
) {
  const firstFar = points.findIndex(({ distance }) => !(Number(distance) < NEARBY_KILOMETRES));
  const nearby = firstFar < 0 ? points : points.slice(0, firstFar);
  const moved = nearby.filter(({ type }) => preferredTypes.includes(type)).slice(0, count);
  return [...moved, ...points.filter(point => !moved.includes(point))];
}
