/*
 * Describes the rows of the profile menu and works out from the store which of them show and what
 * tag stands beside each. The two lists hold the fixed parts; isShown, shownRows and rowTags refer
 * to a row by its name alone. A row has to pass the general conditions on the account first, and
 * then its own switch, if it has one.
 */
import { Color, Theme, type ContentIconKey } from '@/components';
import { isSwitchOn } from '@/features/settings/switches';
import { isBuyingStopped } from '@/features/startSettings/lineStanding';
import type { TextKey } from '@/languages/types';
import { isIos } from '@/libraries';
import type { RootState } from '@/store/types';

export type MenuRowRecord = {
  /**
   * The key that isShown, rowTags and the name lists above it go by. A renamed row would miss its
   * conditions and its tag without an error.
   */
  name: string;
  title: TextKey;
  iconLeft: ContentIconKey;
  /** A route, or one of the two below. */
  navDestination: string;
  tagColor?: string;
  tagType?: 'circle';
  /**
   * Set where rowTags gives a text key, as 'button.profile.new' for the physical voucher.
   */
  tagTranslate?: boolean;
};

export const SIM_REQUEST = 'navigateRequestSIM';
export const PHYSICAL_VOUCHER = 'navigatePhysicalVoucher';

/**
 * The order here is the order in which shownRows lists the names, with the help rows after these.
 */
export const accountRows: MenuRowRecord[] = [
  {
    name: 'subscriptions',
    title: 'button.profile.subscriptions',
    iconLeft: 'kv-data-calendar',
    navDestination: 'SUBSCRIPTIONS',
  },
  {
    name: 'voucher',
    title: 'button.profile.voucherCode',
    iconLeft: 'kv-promo-code',
    navDestination: 'VOUCHERPROFILEMENU',
  },
  {
    name: 'reward',
    title: 'button.profile.myReward',
    iconLeft: 'kv-rewards',
    navDestination: 'REWARD',
    tagColor: Theme.primary(125),
  },
  {
    name: 'physicalVoucher',
    title: 'button.profile.physicalVoucher',
    iconLeft: 'kv-physical-voucher',
    navDestination: PHYSICAL_VOUCHER,
    tagColor: Color.sunnyYellow125,
    tagTranslate: true,
  },
  {
    name: 'referral',
    title: 'button.profile.inviteFriends',
    iconLeft: 'kv-referral',
    navDestination: 'REFERRALENTRY',
    tagColor: Color.freshOrange125,
  },
  { name: 'linkpayment', title: 'button.profile.linkPayment', iconLeft: 'kv-wallet', navDestination: 'LINKPAYMENT' },
  {
    name: 'history',
    title: 'button.profile.lastActivity',
    iconLeft: 'kv-transaction',
    navDestination: 'LASTACTIVITY',
  },
];

export const helpRows: MenuRowRecord[] = [
  { name: 'faq', title: 'button.profile.help', iconLeft: 'kv-help', navDestination: 'FAQ' },
  {
    name: 'ticket',
    title: 'button.profile.reportProblem',
    iconLeft: 'kv-complain',
    navDestination: 'TICKETLIST',
    tagColor: Color.lightRed100,
    tagType: 'circle',
  },
  { name: 'simcard', title: 'button.profile.simCard', iconLeft: 'kv-sim-card', navDestination: SIM_REQUEST },
  { name: 'network', title: 'button.profile.reportNetwork', iconLeft: 'kv-signal', navDestination: 'NETWORKMENU' },
];

/**
 * The one row left to a profile that is not activated, whatever the switches say.
 */
const FOR_ANYBODY = ['faq'];
/** These work while renewals are closed, and while a replaced SIM suspends the account. */
const ALWAYS_OPEN = ['linkpayment', 'faq', 'ticket', 'simcard', 'network'];

/**
 * The two checks in front can only hide a row. One that passes both still has to pass its own case
 * below.
 */
function isShown(name: string, state: RootState) {
  const { profile, setting } = state;
  const { featureStatus, globalConfigs } = setting;
  if (!profile.isActivated && !FOR_ANYBODY.includes(name)) return false;
  if (isBuyingStopped(state) && !ALWAYS_OPEN.includes(name)) return false;

  switch (name) {
    // This row is left out on iOS.
    case 'network':
      return !isIos;
    // A missing switch shows the row; a switch that is there decides. The SIM card and payment
    // rows leave the whole decision to isSwitchOn.
    case 'voucher':
      return !featureStatus?.VOUCHER_PROFILE || isSwitchOn(featureStatus, 'VOUCHER_PROFILE', 'vodazo');
    // Without entry points in the configs the chain gives undefined, and the row stays hidden.
    case 'physicalVoucher':
      return Boolean(globalConfigs.physicalVoucherEntryPoints?.profile);
    case 'simcard':
      return isSwitchOn(featureStatus, 'REQUEST_NEW_SIMCARD_ACTIVE_USER');
    case 'linkpayment':
      return isSwitchOn(featureStatus, 'LINK_PAYMENT');
    // Rows without a case, such as reward or ticket, depend on the two checks above alone.
    default:
      return true;
  }
}

/** It reads the store beside the state it is given, so call it in a selector. */
export const shownRows = (state: RootState) =>
  [...accountRows, ...helpRows].map(({ name }) => name).filter(name => isShown(name, state));

/** By row: the text or number that stands beside its title. */
export const rowTags = ({ voucher, profile, setting, ticket }: RootState): Record<string, string | number> => ({
  reward: voucher.badgeVoucher || '',
  referral: profile.referralDetail?.name[profile.languagePreference] ?? '',
  physicalVoucher: setting.globalConfigs.labelNewProfileEntryPoints?.physicalVoucher ? 'button.profile.new' : '',
  ticket: ticket.totalOpenTicket || '',
});

/**
 * Needs an account row that shows, so it is false for a profile that is not activated: the row
 * open to anybody is a help row. The identity condition is dropped while its switch is off.
 */
export const hasAccountSection = (state: RootState) =>
  (state.profile.isCompleteNikNokk || !isSwitchOn(state.setting.featureStatus, 'FORCE_UPDATE_NIKNOKK')) &&
  accountRows.some(({ name }) => isShown(name, state));
