/*
 * Decides from the stored profile and settings whether the linked e-mail can be removed.
 */
import { isSwitchOn } from '@/features/settings/switches';
import { isAndroid } from '@/libraries';
import type { FlagSwitchName } from '@/store/slices/setting';
import type { RootState } from '@/store/types';

const switches: [source: string, name: FlagSwitchName][] = [
  ['apple', 'UNBIND_APPLE'],
  ['google', 'UNBIND_GOOGLE'],
  ['mobile', 'UNBIND_MOBILE'],
  ['facebook', 'UNBIND_FACEBOOK'],
];

/**
 * With one of these statuses an account that is not activated passes too.
 */
const WITHOUT_A_LINE = [
  'registered',
  'unsubscribed',
  'expired_order',
  'expired_number',
  'expired_no_network',
  'expired_not_activated',
];

/** Whether the linked e-mail can be removed here. */
export function mayUnbind({ profile, setting }: RootState) {
  const { source, email, isActivated, accountStatus } = profile;
  // A part of the source is enough, in either case: 'GoogleLogin' would find the google pair. The
  // first match wins.
  const found = switches.find(([name]) => source.toLowerCase().includes(name));
  if (!email || !found || (found[0] === 'apple' && isAndroid)) return false;
  return isSwitchOn(setting.featureStatus, found[1]) && (isActivated || WITHOUT_A_LINE.includes(accountStatus));
}
