import { requestAndroidPermission, type AndroidPermissionName } from '@/libraries/permissions';
import { isIos } from '@/libraries/platform';
import { handleAsync } from './values';

const GRANTED = { status: true, granted: 'granted' } as const;

const refuse = (message: string) => Promise.reject({ status: false, message, granted: false });

export async function AndroidPermissions(name?: AndroidPermissionName) {
  if (isIos) return GRANTED;
  if (!name) return refuse('Missing Type of Permission');
  const [isGranted, failure] = await handleAsync(requestAndroidPermission(name));
  return isGranted ? GRANTED : refuse(failure ? 'Error get permission' : 'Permission Denied');
}
