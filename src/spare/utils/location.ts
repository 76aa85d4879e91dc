import { isAndroid } from '@/libraries/platform';
import { askToEnableLocation } from '@/libraries/position';

export async function requestEnableLocation() {
  try {
    if (isAndroid) await askToEnableLocation();
    return true;
  } catch (failure) {
    throw new Error(JSON.stringify(failure));
  }
}
