import { platformName } from '@/libraries';
import { useAppSelector } from '@/store/hooks';
import type { FeatureStatus, FlagSwitchName, Journey, JourneySwitchName } from '@/store/slices/setting';

export type Switch = [name: FlagSwitchName] | [name: JourneySwitchName, journey: Journey];

// Nobody could log in if these went off with a failed request for the switches.
const ON_WHEN_ABSENT: Switch[0][] = [
  'LOGIN_GOOGLE',
  'LOGIN_FACEBOOK',
  'LOGIN_APPLE',
  'LOGIN_KELVO_MSISDN',
  'REGISTER_MSISDN',
];

export function isSwitchOn(featureStatus: FeatureStatus | undefined, ...[name, journey]: Switch) {
  const entry = featureStatus?.[name]?.[platformName];
  if (journey) return typeof entry === 'object' && Boolean(entry?.[journey]);
  return Boolean(entry ?? ON_WHEN_ABSENT.includes(name));
}

export const useSwitch = (...which: Switch) =>
  useAppSelector(state => isSwitchOn(state.setting.featureStatus, ...which));
