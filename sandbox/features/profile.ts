import { ok, type Feature } from '../kit';

export const profile: Feature = {
  signedIn: {
    getProfile: ({ account }) => ok(account),
  },
};
