import * as Location from 'expo-location';
import { isAndroid } from '../platform';
import { PositionError } from './failures';

export interface Position {
  coords: { latitude: number; longitude: number };
  /** Only Android tells. */
  mocked?: boolean;
}

export interface PositionRequest {
  timeout: number;
  maximumAge: number;
  showLocationDialog: boolean;
}

/** Android's prompt to switch location on; rejects when the user declines. */
export async function askToEnableLocation() {
  try {
    await Location.enableNetworkProviderAsync();
  } catch {
    throw new PositionError('switchedOff');
  }
}

function freshPosition(timeout: number) {
  return new Promise<Position>((resolve, reject) => {
    const timer = setTimeout(() => reject(new PositionError('timeout')), timeout);
    Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.Balanced, mayShowUserSettingsDialog: false })
      .then(resolve, () => reject(new PositionError('unavailable')))
      .finally(() => clearTimeout(timer));
  });
}

/** Needs the location permission. Rejects with a `PositionError`. */
export async function getPosition({ timeout, maximumAge, showLocationDialog }: PositionRequest): Promise<Position> {
  if (!(await Location.hasServicesEnabledAsync())) {
    if (!isAndroid || !showLocationDialog) throw new PositionError('switchedOff');
    await askToEnableLocation();
  }
  const remembered = await Location.getLastKnownPositionAsync({ maxAge: maximumAge }).catch(() => null);
  return remembered ?? freshPosition(timeout);
}
