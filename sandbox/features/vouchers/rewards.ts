/*
 * Keeps the reward vouchers each account holds and describes them to the app. An account's list is
 * built from the demo vouchers or starts empty, grows through grantVoucher, and its vouchers are
 * changed in place when redeemed, so each later answer shows their current state. The list call
 * splits them into usable and used ones and pages them; the detail call returns every voucher for
 * one package, expired ones included, sorting a filtered copy so the kept order stays as it is.
 */
import { demoNumbers, keptFor, ok, serverTime, type Account, type SignedInCall } from '../../kit';
import type { Words } from '../catalogue/types';
import { DAY } from '../line/state';
import { mediaPicture } from '../media';
import { findOrder } from '../orders/state';
import { pageOf } from './paging';

/** "outlet" is used up at a merchant's till; "merchant" only shows its code. */
export type RewardKind = 'referral' | 'monthversary' | 'outlet' | 'merchant';

/**
 * One voucher in an account's list. usedAt and orderId change after it is handed out, and code
 * elsewhere holds the same object, so update it rather than replace it.
 */
export interface HeldVoucher {
  kind: RewardKind;
  /**
   * Should be unique within an account, as redeeming takes the first voucher that matches the code
   * and kind.
   */
  code: string;
  /** A package of the shop for the first two kinds, else a reward of the loyalty catalogue. */
  packageId: string;
  /** In place of the package's own amount. */
  data?: number;
  name: Words;
  description: Words;
  /** A name in `sandbox/media`. */
  picture: string;
  /** What is left to pay for the package. */
  price: number;
  /**
   * In milliseconds. The voucher counts as expired from this very moment on, since the checks ask
   * for a later time than now.
   */
  endsAt: number;
  /**
   * Null until the voucher is used. An order in progress doesn't show here; isBeingPaid tells that
   * from the order.
   */
  usedAt: number | null;
  /** The order that its last redeem made. */
  orderId?: string;
}

/** The package ids of the demo subscriber's vouchers. */
export const demoRewardVouchers = {
  referral: '103',
  /** Rp 10.000 to pay */
  pricedReferral: '104',
  monthversary: '102',
  /** Rp 15.000 to pay */
  pricedMonthversary: '105',
  outlet: '7202',
  merchant: '7301',
  used: '7201',
};

/**
 * What a new voucher must state. Price, end and use may be left out, and held fills them in.
 */
type Given = Omit<HeldVoucher, 'price' | 'endsAt' | 'usedAt'> & Partial<HeldVoucher>;

/**
 * Negative days lie in the past, as for the coffee voucher, which was used 43 days ago and ended
 * 15 days ago.
 */
const inDays = (days: number) => Date.now() + days * DAY;

/**
 * The defaults come first so that given values win: the 12 GB referral keeps its price of 10,000
 * and gets the default 30 days. A field passed explicitly as undefined would also overwrite its
 * default.
 */
const held = (given: Given): HeldVoucher => ({ price: 0, endsAt: inDays(30), usedAt: null, ...given });

/**
 * A function rather than a constant, so the dates count from when an account's list is built and
 * not from when the program starts.
 */
const demoVouchers = (): Given[] => [
  {
    kind: 'monthversary',
    code: 'MV6SARI',
    packageId: demoRewardVouchers.monthversary,
    name: ['Kado 6 Bulanan: 3 GB', 'Six-Month Gift: 3 GB'],
    description: [
      'Gratis 3 GB selama 3 hari. Makasih udah bareng Kelvo!',
      '3 GB for 3 days, on us. Thanks for staying!',
    ],
    picture: 'voucher-monthversary',
    endsAt: inDays(9),
  },
  {
    kind: 'referral',
    code: 'RF1SARI',
    packageId: demoRewardVouchers.referral,
    name: ['Bonus Ajak Teman 7 GB', '7 GB Invitation Bonus'],
    description: ['Kuota 7 GB selama 7 hari', '7 GB of data for 7 days'],
    picture: 'voucher-referral',
    endsAt: inDays(21),
  },
  {
    kind: 'outlet',
    code: 'RAMEN4821',
    packageId: demoRewardVouchers.outlet,
    name: ['Diskon Ramen Rp 20.000', 'Rp 20.000 Off Ramen'],
    description: ['Untuk makan di tempat, minimal Rp 50.000.', 'For dining in, from Rp 50.000.'],
    picture: 'reward-noodles',
    endsAt: inDays(12),
  },
  {
    kind: 'merchant',
    code: 'NONTON7730',
    packageId: demoRewardVouchers.merchant,
    name: ['Tiket Nonton Beli 1 Gratis 1', 'Two Cinema Tickets for One'],
    description: ['Berlaku Senin sampai Jumat.', 'Valid Monday to Friday.'],
    picture: 'reward-cinema',
  },
  {
    kind: 'monthversary',
    code: 'MV5SARI',
    packageId: demoRewardVouchers.pricedMonthversary,
    name: ['Harga Spesial: 15 GB', 'Special Price: 15 GB'],
    description: ['15 GB selama 30 hari, cuma Rp 15.000.', '15 GB for 30 days, for just Rp 15.000.'],
    picture: 'voucher-monthversary',
    price: 15_000,
    endsAt: inDays(5),
  },
  {
    kind: 'referral',
    code: 'RF2SARI',
    packageId: demoRewardVouchers.pricedReferral,
    name: ['Bonus Ajak Teman 12 GB', '12 GB Invitation Bonus'],
    description: ['Kuota 12 GB selama 14 hari seharga Rp 10.000', '12 GB of data for 14 days at Rp 10.000'],
    picture: 'voucher-referral',
    price: 10_000,
  },
  {
    kind: 'outlet',
    code: 'KOPI1907',
    packageId: demoRewardVouchers.used,
    name: ['Gratis Es Kopi Susu', 'Free Iced Latte'],
    description: ['Satu gelas ukuran reguler.', 'One regular cup.'],
    picture: 'reward-coffee',
    endsAt: inDays(-15),
    usedAt: inDays(-43),
  },
];

/** Newest first. */
export const rewardVouchersOf = keptFor((account: Account) =>
  account.phone === demoNumbers.active ? demoVouchers().map(held) : [],
);

/**
 * Puts the voucher at the front to keep the list newest first, and returns the very object that is
 * in the list, so later changes to it show up there.
 */
export function grantVoucher(account: Account, given: Given) {
  const voucher = held(given);
  rewardVouchersOf(account).unshift(voucher);
  return voucher;
}

/**
 * Changes the held voucher itself. A copy would leave the account's list showing it as unused.
 */
export const markUsed = (voucher: HeldVoucher) => Object.assign(voucher, { usedAt: Date.now() });

/**
 * False when no order is found. Once the order is no longer pending, an unused voucher can be
 * redeemed again, and its orderId then points to the new order.
 */
export const isBeingPaid = (account: Account, { orderId }: HeldVoucher) =>
  findOrder(account, orderId)?.state === 'pending';

/**
 * Typed as a Record over the kinds, so adding a kind fails to compile until it has a name here and
 * an instruction below.
 */
const categories: Record<RewardKind, Words> = {
  referral: ['Bonus Referral', 'Referral Bonus'],
  monthversary: ['Monthversary', 'Monthversary'],
  outlet: ['Voucher Outlet', 'Outlet Voucher'],
  merchant: ['Voucher Merchant', 'Merchant Voucher'],
};

/**
 * Shared by both package kinds, which are redeemed in the app itself and need no till or cashier.
 */
const redeemHere: Words = [
  'Ketuk tombol di bawah, lalu kuotanya masuk ke nomor kamu.',
  'Tap the button below and the data goes to your number.',
];

const instructions: Record<RewardKind, Words> = {
  referral: redeemHere,
  monthversary: redeemHere,
  outlet: ['Scan kode QR di kasir outlet.', "Scan the QR code at the outlet's till."],
  merchant: ['Tunjukkan kode voucher saat membayar.', 'Show the voucher code when you pay.'],
};

/**
 * Makes the two language fields of an answer: the stem "how_to" gives how_to_id and how_to_en.
 */
const inBoth = (stem: string, [id, en]: Words) => ({ [`${stem}_id`]: id, [`${stem}_en`]: en });

/**
 * Worked out afresh for each answer, so use and pending payment are current. The type is the plain
 * kind, except for outlet vouchers, where it is the category in the caller's language. The
 * description serves twice, as desc and as placeholder.
 */
const rewardVoucherAnswer = (call: SignedInCall, voucher: HeldVoucher) => ({
  package_id: voucher.packageId,
  voucher: voucher.code,
  type: voucher.kind === 'outlet' ? call.inLanguage(...categories.outlet) : voucher.kind,
  ...inBoth('name', voucher.name),
  ...inBoth('category', categories[voucher.kind]),
  ...inBoth('desc', voucher.description),
  ...inBoth('how_to', instructions[voucher.kind]),
  ...inBoth('placeholder', voucher.description),
  image: mediaPicture(call, voucher.picture),
  price: voucher.price,
  expired_at: serverTime(voucher.endsAt),
  redeem_at: voucher.usedAt && serverTime(voucher.usedAt),
  is_redeem: voucher.usedAt !== null,
  is_pending_redeem: isBeingPaid(call.account, voucher),
  is_adsora: voucher.kind === 'outlet',
  is_sme: voucher.kind === 'merchant',
});

/**
 * Used vouchers are listed even after their end date, but one that ran out unused is in neither
 * list. An untouched demo account has six to use and one used.
 */
export function listRewardVouchers(call: SignedInCall) {
  // Only "1" asks for the used ones; any other value, or none, gives those still usable.
  const wantsUsed = call.query.is_redeem === '1';
  const vouchers = rewardVouchersOf(call.account).filter(({ usedAt, endsAt }) =>
    wantsUsed ? usedAt !== null : usedAt === null && endsAt > Date.now(),
  );
  const rows = vouchers.map(voucher => rewardVoucherAnswer(call, voucher));
  return ok(pageOf(call, rows));
}

/** Where several vouchers are for one package, an unused one comes first. */
export const rewardVoucherDetail = (call: SignedInCall) =>
  ok(
    rewardVouchersOf(call.account)
      .filter(({ packageId }) => packageId === call.query.package)
      .sort((a, b) => Number(a.usedAt !== null) - Number(b.usedAt !== null))
      .map(voucher => rewardVoucherAnswer(call, voucher)),
  );
