import { ok, type Feature } from '../kit';

export const notifications: Feature = {
  signedIn: { notificationSubscribe: () => ok({}) },
};
