/*
 * Reports a shared referral code through inEveryBuild, so without the inProduction wrapper.
 */
import { inEveryBuild } from '../guards';
import type { Value } from '../params';
import { tag } from './rows';

export const insiderReferral = {
  onClickShareReferral: inEveryBuild((userId: Value) => tag('sharereferralcode', { user_id: userId })),
};
