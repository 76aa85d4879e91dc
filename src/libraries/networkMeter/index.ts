import { reverseGeocodeAsync } from 'expo-location';
import { getPosition } from '../position';
import { createNetworkMeter } from './meter';

async function findAddress() {
  const { coords } = await getPosition({ timeout: 5000, maximumAge: 600_000, showLocationDialog: false });
  const [place] = await reverseGeocodeAsync(coords);
  return (
    place?.formattedAddress ?? (place ? [place.street, place.district, place.city].filter(Boolean).join(', ') : null)
  );
}

export const networkMeter = createNetworkMeter(findAddress);
