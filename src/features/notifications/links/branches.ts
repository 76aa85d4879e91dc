import { openCommunityLink } from '@/features/community/linkEvent';
import {
  DL_AUTORENEWAL_EWALLET,
  DL_FLASHSALE,
  DL_GUEST,
  DL_KELVOSPACE,
  DL_LOYALTY,
  DL_REFERRAL,
  DL_REQUEST_GIFT,
  DL_RODUZ_PACKAGE,
  DL_RODUZ_TOPPING,
  DL_SELECT_PACKAGE,
  DL_SIGNUP,
} from '@/utils/constants';
import { openGiftRequest } from './giftBranches';
import { openAsGuest, openJoin, openReferralLanding } from './newcomerBranches';
import { openWalletRenewal } from './paymentBranches';
import { openLoyalty } from './rewardBranches';
import type { LinkBranch } from './types';

/** By link type: the pages that accept it, and what it opens. */
export const linkBranches = new Map<string | undefined, LinkBranch>([
  [DL_SIGNUP, { pages: ['ONBOARDING'], open: openJoin }],
  [DL_SELECT_PACKAGE, { pages: ['ONBOARDING'], open: openJoin }],
  [DL_FLASHSALE, { pages: ['ONBOARDING'], open: openJoin }],
  [DL_RODUZ_PACKAGE, { pages: ['ONBOARDING'], open: openJoin }],
  [DL_RODUZ_TOPPING, { pages: ['ONBOARDING'], open: openJoin }],
  [DL_REFERRAL, { pages: ['ONBOARDING', 'DASHBOARDIJOIN'], open: openReferralLanding }],
  [DL_AUTORENEWAL_EWALLET, { pages: ['DASHBOARD', 'NOTIFICATION'], open: openWalletRenewal }],
  [DL_KELVOSPACE, { pages: ['DASHBOARD', 'NOTIFICATION'], open: ({ params }) => openCommunityLink(params.url) }],
  [DL_LOYALTY, { pages: ['DASHBOARD', 'NOTIFICATION'], open: openLoyalty }],
  [DL_REQUEST_GIFT, { pages: ['DASHBOARD', 'NOTIFICATION'], open: openGiftRequest }],
  [DL_GUEST, { pages: ['ONBOARDING'], open: openAsGuest }],
]);
