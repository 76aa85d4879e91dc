import { CONST } from '@/config/CONST';
import { canOpenLink, openLink } from '@/libraries/links';
import { requestPermission } from '@/libraries/permissions';
import { isAndroid, isIos } from '@/libraries/platform';
import { getPosition } from '@/libraries/position';
import { POSITION_FAILURE, PositionError } from '@/libraries/position/failures';
import { AndroidPermissions } from './androidPermissions';

const PERMISSION_GUARD = 3000;
const STUCK = 'stuck_in_await';
const POSITION_LIMITS = { timeout: 30_000, maximumAge: 1_800_000 };

let asking: ReturnType<typeof AndroidPermissions> | undefined;

/** Another request would wait behind an open dialog, and ask again whoever refuses there. */
const askOnce = () =>
  (asking ??= AndroidPermissions('ACCESS_FINE_LOCATION').finally(() => {
    asking = undefined;
  }));

export async function requestAccessLocation() {
  if (isIos) {
    if ((await requestPermission('location')) !== 'granted') throw new PositionError('notPermitted');
    return 'granted';
  }
  return new Promise<Awaited<ReturnType<typeof AndroidPermissions>>>((resolve, reject) => {
    const guard = setTimeout(() => reject(STUCK), PERMISSION_GUARD);
    askOnce()
      .finally(() => clearTimeout(guard))
      .then(resolve, reject);
  });
}

export async function requestGetLocation({ shouldCheckMockLocation = false, showLocationDialog = true } = {}) {
  await requestAccessLocation();
  const position = await getPosition({ ...POSITION_LIMITS, showLocationDialog });
  return shouldCheckMockLocation && position.mocked ? Promise.reject('mocked') : position;
}

export const isLocationSwitchedOff = (failure: unknown) =>
  failure instanceof PositionError && failure.code === POSITION_FAILURE.switchedOff;

/** Whether the user has refused the location or switched it off. Otherwise no position has come, as indoors. */
export function isLocationOff(failure: unknown) {
  if (!(failure instanceof PositionError)) return failure !== STUCK;
  return failure.code === POSITION_FAILURE.notPermitted || isLocationSwitchedOff(failure);
}

export async function checkIfLocationMocked() {
  if (CONST.isEnableFakeGPSCheck && isAndroid) await requestGetLocation({ shouldCheckMockLocation: true });
}

export async function directionToMaps(query: string) {
  const link = `${isIos ? 'maps' : 'geo'}:0,0?q=${query}`;
  try {
    if (await canOpenLink(link)) await openLink(link);
  } catch (error) {
    console.log('[directionToMaps] error', error);
  }
}
