// Setting: `{ video: 'closed' }` or `{ video: 'missing' }`. Without one, a video counts as watched at once.
import { standInSetting } from '../standIn';
import type * as Phone from './index';

let userId: string | undefined;

export const offerwallAccount: typeof Phone.offerwallAccount = () => ({
  init: async () => true,
  async getUser() {
    if (!userId) throw new Error('Not Authorized');
    return { id: userId };
  },
  registerUser: async id => (userId = id),
  registerFcmKey: async () => true,
});

export const getOffers: typeof Phone.getOffers = async () => ({ offerWall: [] });

export const openRewardedVideo: typeof Phone.openRewardedVideo = async () => {
  const video = standInSetting<{ video?: 'closed' | 'missing' }>('offerwall')?.video;
  if (video === 'missing') throw new Error('There is no video to show');
  return video !== 'closed';
};
