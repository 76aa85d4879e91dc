import { offerControls, standInSetting } from '../standIn';
import { createListeners } from '../standIn/listeners';
import type * as Phone from './index';

/** "unasked" is granted when asked for; "unanswered" keeps its dialog open until another state is set. */
type State = Phone.PermissionResult | 'unasked' | 'unanswered';

const ANDROID_NAMES: Record<string, string> = {
  ACCESS_FINE_LOCATION: 'location',
  ACCESS_COARSE_LOCATION: 'location',
  CAMERA: 'camera',
  READ_CONTACTS: 'contacts',
  WRITE_CALENDAR: 'calendar',
  READ_MEDIA_IMAGES: 'gallery',
  READ_PHONE_STATE: 'phone',
};

const states = { ...standInSetting<Record<string, State>>('permissions') };
const changes = createListeners<void>();
const asked: string[] = [];

const nextChange = () =>
  new Promise<void>(resolve => {
    const subscription = changes.add(() => {
      subscription.remove();
      resolve();
    });
  });

function check(kind: string): Phone.PermissionResult {
  const state = states[kind];
  return state === 'granted' || state === 'blocked' ? state : 'denied';
}

async function request(kind: string) {
  asked.push(kind);
  while (states[kind] === 'unanswered') await nextChange();
  if ((states[kind] ?? 'unasked') === 'unasked') states[kind] = 'granted';
  return check(kind);
}

offerControls('permissions', {
  asked: () => asked,
  set(change: Record<string, State>) {
    Object.assign(states, change);
    changes.emit();
  },
});

export const checkPermission: typeof Phone.checkPermission = async kind => check(kind);

export const requestPermission: typeof Phone.requestPermission = request;

export const checkAndroidPermission: typeof Phone.checkAndroidPermission = async name =>
  check(ANDROID_NAMES[name] ?? name) === 'granted';

export const requestAndroidPermission: typeof Phone.requestAndroidPermission = async name =>
  (await request(ANDROID_NAMES[name] ?? name)) === 'granted';

export const requestCameraWithReason: typeof Phone.requestCameraWithReason = () => request('camera');
