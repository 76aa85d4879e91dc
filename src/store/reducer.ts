import { combineReducers } from 'redux';
import { build } from '@/config/build';
import type { PlainAction } from './createSlice';
import { deepFreeze } from './freeze';
import analytic from './slices/analytic';
import api from './slices/api';
import auth from './slices/auth';
import deeplink from './slices/deeplink';
import lbo from './slices/lbo';
import livechat from './slices/livechat';
import modal from './slices/modal';
import notification from './slices/notification';
import onboarding from './slices/onboarding';
import popup from './slices/popup';
import profile from './slices/profile';
import setting from './slices/setting';
import skeleton from './slices/skeleton';
import toast from './slices/toast';

export const sliceReducers = {
  api: api.reducer,
  lbo: lbo.reducer,
  auth: auth.reducer,
  modal: modal.reducer,
  toast: toast.reducer,
  popup: popup.reducer,
  setting: setting.reducer,
  profile: profile.reducer,
  deeplink: deeplink.reducer,
  livechat: livechat.reducer,
  analytic: analytic.reducer,
  skeleton: skeleton.reducer,
  onboarding: onboarding.reducer,
  notification: notification.reducer,
};

type State = { [Key in keyof typeof sliceReducers]: ReturnType<(typeof sliceReducers)[Key]> };

const combined = combineReducers(sliceReducers);

// The local build counts too: the journeys run against it.
const isGuarded = __DEV__ || build.ENVIRONMENT === 'LOCAL';

export function reducer(state: State | undefined, action: PlainAction): State {
  const next = combined(state, action);
  return isGuarded ? deepFreeze(next) : next;
}
