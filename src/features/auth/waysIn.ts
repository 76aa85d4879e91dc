/*
 * Defines the ways to sign in and works out which of them a menu offers. A fixed table holds the
 * looks, the labels and the switch of each way; waysInFor copies its entries, picks the label for
 * the mode, adds whether the switch is on and then filters. The table is never changed, so the
 * result depends only on the mode, the switches and the platform.
 */
import { Color, Theme, type PictureKey } from '@/components';
import { isSwitchOn } from '@/features/settings/switches';
import type { TextKey } from '@/languages/types';
import { isAndroid } from '@/libraries';
import type { FeatureStatus, FlagSwitchName } from '@/store/slices/setting';
import { APPLE, FACEBOOK, GOOGLE, MISDN, NONKELVOMSISDN } from '@/utils/constants';

export interface WayIn {
  source: string;
  /** What the reports call it. */
  service: string;
  switchName: FlagSwitchName;
  picture: PictureKey;
  /**
   * Shown while the way is switched off, for a logo that has a grey version of its own.
   */
  offPicture?: PictureKey;
  label: TextKey;
  /**
   * Used when the mode is neither a login nor a relogin. Without it `label` serves both.
   */
  signUpLabel?: TextKey;
  /** Without one the button is white. */
  colour?: string;
}

/**
 * MISDN is offered only with isLogin true and isRelogin false. With both true it is left out,
 * while the others keep their login labels.
 */
export interface LoginMode {
  isLogin: boolean;
  isRelogin: boolean;
}

/**
 * The order here is the order of the buttons. An entry that is off stays in the menu as a grey
 * button, except Apple's, which is dropped on Android unless its switch is on.
 */
const waysIn: WayIn[] = [
  {
    source: MISDN,
    service: 'Kelvo',
    switchName: 'LOGIN_KELVO_MSISDN',
    picture: 'img-auth-k',
    label: 'authMenu.button.text.kelvo',
    colour: Theme.primary(),
  },
  {
    source: GOOGLE,
    service: GOOGLE,
    switchName: 'LOGIN_GOOGLE',
    picture: 'img-auth-logo-google-round',
    label: 'authMenu.button.text.google',
  },
  {
    source: FACEBOOK,
    service: FACEBOOK,
    switchName: 'LOGIN_FACEBOOK',
    picture: 'img-auth-logo-facebook-round',
    offPicture: 'img-auth-logo-facebook-round-grey',
    label: 'authMenu.button.text.facebook',
    signUpLabel: 'authMenu.button.register.facebook',
    colour: Color.blueFaceBook,
  },
  {
    source: APPLE,
    service: 'appleID',
    switchName: 'LOGIN_APPLE',
    picture: 'img-auth-logo-apple',
    label: 'authMenu.button.text.apple',
    signUpLabel: 'authMenu.button.register.apple',
    colour: Color.black,
  },
  {
    source: NONKELVOMSISDN,
    service: 'MSISDN',
    switchName: 'REGISTER_MSISDN',
    picture: 'img-auth-logo-msisdn',
    label: 'authMenu.button.text.msisdn',
  },
];

/** The menu's buttons in their order, also those that are switched off. */
export const waysInFor = ({ isLogin, isRelogin }: LoginMode, switches: FeatureStatus | undefined) =>
  waysIn
    .map(way => ({
      ...way,
      label: isLogin || isRelogin ? way.label : (way.signUpLabel ?? way.label),
      isOn: isSwitchOn(switches, way.switchName),
    }))
    .filter(({ source }) => source !== MISDN || (isLogin && !isRelogin))
    .filter(({ source, isOn }) => source !== APPLE || isOn || !isAndroid);

/**
 * Taken from the function's result, so it follows the table's type and includes the added isOn.
 */
export type OfferedWay = ReturnType<typeof waysInFor>[number];
