import type { MapPoint, MapRegion } from '@/libraries';

export type PinnedAddress = { address: string; latlong: string; zipCode: string };

export const NO_ADDRESS: PinnedAddress = { address: '', latlong: '', zipCode: '' };

const A_FEW_STREETS = { latitudeDelta: 0.004, longitudeDelta: 0.004 };

export const regionAround = ({ latitude, longitude }: MapPoint): MapRegion => ({
  ...A_FEW_STREETS,
  latitude,
  longitude,
});

export function pointOf(latlong: string): MapPoint | undefined {
  const [latitude, longitude] = latlong.split(',').map(parseFloat);
  return Number.isFinite(latitude) && Number.isFinite(longitude) ? { latitude, longitude } : undefined;
}

/** To some ten metres. */
export const roundedLatlong = ({ latitude, longitude }: MapPoint) =>
  [latitude, longitude].map(degrees => Number(degrees.toFixed(4))).join(',');

export const isSameSpot = (a: MapPoint, b: MapPoint) => roundedLatlong(a) === roundedLatlong(b);
