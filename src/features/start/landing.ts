import { homeRouteOf, RouteConstant, type PlainRouteName } from '@/navigation/routes';
import type { ProfileRecord } from '@/store/slices/profile';
import type { RootState } from '@/store/types';
import { isAllowToOpenReferral } from '@/utils/orderStatus';
import { isEmpty } from '@/utils/values';

const { DASHBOARDIJOIN, ONBOARDING, REFERRALLANDINGPAGE } = RouteConstant;

type User = Pick<ProfileRecord, 'isActivated' | 'accountStatus'>;

/** The routes that take the splash's place, bottom first. */
export function landingOf(user: User | undefined, referral: RootState['referral']): PlainRouteName[] {
  const hasInvitation = referral.code !== '' && !isEmpty(referral.cmsContent);
  if (!user) return hasInvitation ? [ONBOARDING, REFERRALLANDINGPAGE] : [ONBOARDING];
  return hasInvitation && isAllowToOpenReferral(user) ? [DASHBOARDIJOIN, REFERRALLANDINGPAGE] : [homeRouteOf(user)];
}
