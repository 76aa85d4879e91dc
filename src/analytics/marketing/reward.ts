/*
 * Reports a redeemed reward through inEveryBuild, renaming both ids; note the plural in
 * rewards_id.
 */
import { inEveryBuild } from '../guards';
import type { Fields } from '../params';
import { tag } from './rows';

export const insiderReward = {
  onLoadSuccessRedeemReward: inEveryBuild(({ userId, rewardId }: Fields<'userId' | 'rewardId'>) =>
    tag('rewardsredeem_success', { user_id: userId, rewards_id: rewardId }),
  ),
};
