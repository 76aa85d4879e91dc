// Setting: `{ video: 'closed' }` or `{ video: 'missing' }`. Without one, a video counts as watched at once.
import { standInSetting } from '../standIn';
import type * as Phone from './index';

export const getOffers: typeof Phone.getOffers = async () => ({ offerWall: [] });

export const openRewardedVideo: typeof Phone.openRewardedVideo = async () => {
  const video = standInSetting<{ video?: 'closed' | 'missing' }>('offerwall')?.video;
  if (video === 'missing') throw new Error('There is no video to show');
  return video !== 'closed';
};
