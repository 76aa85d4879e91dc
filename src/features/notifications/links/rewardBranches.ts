import { AppRouteNavigate } from '@/navigation/reference';
import { DL_LOYALTY } from '@/utils/constants';
import type { LinkRun } from './types';

/** The updates tab goes on to the membership once it has loaded it. */
export function openLoyalty({ profile }: LinkRun) {
  if (!profile.isActivated) return;
  AppRouteNavigate('DASHBOARD', { screen: 'THELATEST', params: { deeplinkType: DL_LOYALTY } });
}
