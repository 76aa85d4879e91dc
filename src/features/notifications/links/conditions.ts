import { isSwitchOn, type Switch } from '@/features/settings/switches';
import type { ProfileState } from '@/store/slices/profile';
import { hasSwitches, type FlagSwitchName } from '@/store/slices/setting';
import { store } from '@/store/store';
import {
  ACC_EXPIRED_ACCOUNT_NOT_ACTIVATED,
  ACC_EXPIRED_NUMBER,
  ACC_EXPIRED_ORDER,
  ACC_ORDERED,
  ACC_REGISTERED,
} from '@/utils/constants';
import type { LinkRun, LinkStep } from './types';

const MAY_CHOOSE_A_PACKAGE: string[] = [
  ACC_ORDERED,
  ACC_REGISTERED,
  ACC_EXPIRED_NUMBER,
  ACC_EXPIRED_ORDER,
  ACC_EXPIRED_ACCOUNT_NOT_ACTIVATED,
];

// The server writes a missing user as 0 or as "0".
export const isSubscriber = ({ id, isActivated }: ProfileState) => Number(id) !== 0 && isActivated;

export const isAccountStatusAllowedAutoSelecRODUZ = (profile?: Pick<ProfileState, 'isActivated' | 'accountStatus'>) =>
  Boolean(profile && !profile.isActivated && MAY_CHOOSE_A_PACKAGE.includes(profile.accountStatus));

/** Without the switches nobody can say that a feature is off, so the link fails, and the user reads so. */
export function knownSwitches() {
  const { setting } = store.getState();
  if (!hasSwitches(setting)) throw 'The switches did not come';
  return setting.featureStatus;
}

export const hasSwitch = (...which: Switch) => isSwitchOn(knownSwitches(), ...which);

export const forSubscribers =
  (open: LinkStep): LinkStep =>
  run =>
    isSubscriber(run.profile) ? open(run) : undefined;

export const ifSwitchedOn =
  (name: FlagSwitchName, open: LinkStep): LinkStep =>
  run =>
    hasSwitch(name) ? open(run) : undefined;

export const isFromInbox = ({ option }: LinkRun) => Boolean(option.isInbox);
