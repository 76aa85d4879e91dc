import type { PictureKey } from '@/components';
import { isIos } from '@/libraries';
import * as types from '@/utils/constants/payment';

export type ChannelPage = `PAYMENT${'OVO' | 'JENIUS' | 'GOPAY' | 'SHOPEEPAY' | 'DANA' | 'LINKAJA'}`;

interface Channel {
  /** By "code" the user gets a number or a code, and pays away from the phone. */
  kind: 'credit' | 'card' | 'wallet' | 'cashtag' | 'code';
  otherNames?: string[];
  /** Where the payment begins, or is waited for. */
  page?: ChannelPage;
  /** Nothing is paid without it. */
  app?: { link: string; storePage: string };
  /** A word of the address at which its gateway tells of success. */
  successMark?: string;
  logo?: PictureKey;
  /** The result page's, while the money has not come. */
  pendingPage?: 'indomaret' | 'alfamart' | 'retailink' | 'outlet' | 'jenius';
  /** The server moves no order from it to another method. */
  isFinal?: true;
  /** Orders may still wait on it, but it is offered no more. */
  isRetired?: true;
}

/** All that the app knows of a payment channel, by the server's name for it. */
const channels: Record<string, Channel> = {
  [types.PAYMENT_PULSA]: { kind: 'credit' },
  [types.PAYMENT_CREDITCARD]: { kind: 'card' },
  [types.PAYMENT_OVO]: { kind: 'wallet', page: 'PAYMENTOVO' },
  [types.PAYMENT_GOPAY]: { kind: 'wallet', page: 'PAYMENTGOPAY' },
  [types.PAYMENT_DANA]: { kind: 'wallet', page: 'PAYMENTDANA' },
  [types.PAYMENT_SHOPEEPAY]: {
    kind: 'wallet',
    page: 'PAYMENTSHOPEEPAY',
    app: { link: types.SHOPEE_APP_URL, storePage: isIos ? types.SHOPEE_APP_STORE : types.SHOPEE_PLAY_STORE },
  },
  [types.PAYMENT_LINKAJA]: {
    kind: 'wallet',
    otherNames: [types.PAYMENT_VELPA],
    page: 'PAYMENTLINKAJA',
    app: { link: types.LINKAJA_APP_URL, storePage: isIos ? types.LINKAJA_APP_STORE : types.LINKAJA_PLAY_STORE },
    successMark: 'payment/linkaja/success',
  },
  [types.PAYMENT_JENIUS]: { kind: 'cashtag', page: 'PAYMENTJENIUS', pendingPage: 'jenius' },
  [types.PAYMENT_VABCA]: { kind: 'code', logo: 'img-va-bca' },
  [types.PAYMENT_VABNI]: { kind: 'code', logo: 'img-va-bni' },
  [types.PAYMENT_VABRI]: { kind: 'code', logo: 'img-va-bri' },
  [types.PAYMENT_VAMANDIRI]: { kind: 'code', logo: 'img-va-mandiri' },
  [types.PAYMENT_VAPERMATA]: { kind: 'code', logo: 'img-va-permata' },
  vamega: { kind: 'code', isRetired: true },
  [types.PAYMENT_INDOMARET]: { kind: 'code', pendingPage: 'indomaret' },
  [types.PAYMENT_ALFAMART]: { kind: 'code', pendingPage: 'alfamart' },
  [types.PAYMENT_OUTLET]: { kind: 'code', pendingPage: 'outlet' },
  [types.PAYMENT_RETAILINK]: { kind: 'code', pendingPage: 'retailink', isFinal: true },
  [types.PAYMENT_MINIMARKET]: { kind: 'code' },
  [types.PAYMENT_OFFLINE]: { kind: 'code' },
};

const byName = new Map(
  Object.entries(channels).flatMap(([name, channel]) =>
    [name, ...(channel.otherNames ?? [])].map(known => [known, { ...channel, name }] as const),
  ),
);

/** Methods are offered in lower case. Whoever also accepts a name in capitals lowers it first. */
export const channelOf = (type?: string | null) => byName.get(type ?? '');

/** Settled between the server and the channel: the payment's code is no account to transfer to. */
export const isPaidByPhone = (type?: string | null) =>
  ['credit', 'card', 'wallet'].includes(channelOf(type)?.kind ?? '');
