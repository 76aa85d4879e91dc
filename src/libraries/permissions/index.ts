import { Camera } from 'expo-camera';
import * as Location from 'expo-location';
import * as Notifications from 'expo-notifications';
import { PermissionsAndroid } from 'react-native';
import { isAndroid } from '../platform';

export type PermissionKind = 'camera' | 'location' | 'notification';
/** "denied" can still be asked for; "blocked" only the system settings can change. */
export type PermissionResult = 'granted' | 'denied' | 'blocked';
export type AndroidPermissionName = keyof typeof PermissionsAndroid.PERMISSIONS & string;

type Answer = { granted: boolean; canAskAgain: boolean };

const services: Record<PermissionKind, Record<'check' | 'request', () => Promise<Answer>>> = {
  camera: {
    check: () => Camera.getCameraPermissionsAsync(),
    request: () => Camera.requestCameraPermissionsAsync(),
  },
  location: {
    check: () => Location.getForegroundPermissionsAsync(),
    request: () => Location.requestForegroundPermissionsAsync(),
  },
  notification: {
    check: () => Notifications.getPermissionsAsync(),
    request: () => Notifications.requestPermissionsAsync(),
  },
};

function toResult({ granted, canAskAgain }: Answer): PermissionResult {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

export const checkPermission = async (kind: PermissionKind) => toResult(await services[kind].check());

export const requestPermission = async (kind: PermissionKind) => toResult(await services[kind].request());

export const checkAndroidPermission = (name: AndroidPermissionName) =>
  PermissionsAndroid.check(PermissionsAndroid.PERMISSIONS[name]);

export async function requestAndroidPermission(name: AndroidPermissionName): Promise<boolean> {
  // Since Android 12 a request for the fine location is ignored unless the coarse one is asked for with it.
  if (name === 'ACCESS_FINE_LOCATION') return (await requestPermission('location')) === 'granted';
  return (await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS[name])) === 'granted';
}

/** Android shows the reason to somebody who has refused before; iOS takes its own from the app's record. */
export async function requestCameraWithReason(): Promise<PermissionResult> {
  if (!isAndroid) return requestPermission('camera');
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, {
    title: 'Permission to use camera',
    message: 'We need your permission to use your camera phone',
    buttonPositive: 'Ok',
    buttonNegative: 'Cancel',
  });
  return answer === 'never_ask_again' ? 'blocked' : answer;
}
