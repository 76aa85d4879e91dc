/*
 * Merges the Insider event groups into one object, so callers reach an event as a member of
 * insider without knowing which group defines it.
 */
import { insiderCommerce } from './marketing/commerce';
import { insiderCommunity } from './marketing/community';
import { insiderDashboardTabs } from './marketing/dashboardTabs';
import { insiderGift } from './marketing/gift';
import { insiderGuestMode } from './marketing/guestMode';
import { insiderKStamp } from './marketing/kStamp';
import { insiderKTainment } from './marketing/ktainment';
import { insiderMixtape } from './marketing/mixtape';
import { insiderMovie } from './marketing/movie';
import { insiderOnboarding } from './marketing/onboarding';
import { insiderReadComplete } from './marketing/readComplete';
import { insiderReferral } from './marketing/referral';
import { insiderReward } from './marketing/reward';
import { insiderRoduz } from './marketing/roduz';
import { insiderSession } from './marketing/session';
import { insiderVideo } from './marketing/video';
import { insiderVodazo } from './marketing/vodazo';

/**
 * Spreading puts the members side by side, with no prefix for their group. A member name must
 * therefore be unique across the groups: of two with the same name, the group spread later would
 * replace the earlier one without an error.
 */
export const insider = {
  ...insiderRoduz,
  ...insiderVodazo,
  ...insiderGift,
  ...insiderReward,
  ...insiderSession,
  ...insiderReferral,
  ...insiderOnboarding,
  ...insiderCommerce,
  ...insiderKTainment,
  ...insiderGuestMode,
  ...insiderDashboardTabs,
  ...insiderKStamp,
  ...insiderReadComplete,
  ...insiderMovie,
  ...insiderMixtape,
  ...insiderCommunity,
  ...insiderVideo,
} as const;
