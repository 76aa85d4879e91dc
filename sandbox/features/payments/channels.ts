/*
 * Describes the payment channels and turns the names that requests use into their codes. Three
 * builders supply the defaults of wallets, banks and tills, and single channels override what
 * differs. The table's keys are the source of ChannelCode and of the list that findChannel
 * searches, so a new channel is added there.
 */
import type { Words } from '../catalogue/types';

export interface Channel {
  name: string;
  englishName?: string;
  /**
   * Decides what a lapsed payment does: for "va" and "tunai" the order expires with it, for the
   * others it only fails and can be paid again.
   */
  category: 'pulsa' | 'non-tunai' | 'va' | 'tunai';
  colour: string;
  about: Words;
  minimum: number;
  /** How long a started payment may be completed. */
  minutes: number;
  /** What the payment codes begin with. */
  prefix: string;
  /** Taken at the till, on top of the order's amount. */
  fee?: number;
}

/**
 * The 15 minutes bind the payment alone; openPayment leaves the order's own deadline as it was,
 * except for Jenius.
 */
const wallet = (name: string, colour: string, prefix: string): Channel => ({
  name,
  colour,
  prefix,
  category: 'non-tunai',
  about: [`Selesaikan pembayaranmu di aplikasi ${name}.`, `Finish your payment in the ${name} app.`],
  minimum: 0,
  minutes: 15,
});

/**
 * The prefix is filled up with random digits to 16 in all, so "39358" is followed by 11. The 180
 * minutes also become the order's deadline.
 */
const bank = (name: string, colour: string, prefix: string): Channel => ({
  name,
  colour,
  prefix,
  category: 'va',
  about: [
    `Transfer lewat ATM, m-banking, atau internet banking ${name}.`,
    `Transfer by ${name} ATM, mobile or internet banking.`,
  ],
  minimum: 10_000,
  minutes: 180,
});

/**
 * Puts a point before each group of three digits counted from the end: 25000 gives "Rp 25.000" and
 * 900 stays "Rp 900". The \B keeps a point from landing before the first digit, as in 100000.
 */
export const rupiah = (amount: number) => `Rp ${String(amount).replace(/\B(?=(\d{3})+$)/g, '.')}`;

/**
 * The fee is written into the text and also reaches the order as adminFee, which amountDue leaves
 * out. A channel without a fee needs its own text, or it would announce "Rp 0".
 */
const till = (name: string, colour: string, prefix: string, fee: number): Channel => ({
  name,
  colour,
  prefix,
  fee,
  category: 'tunai',
  about: [
    `Tunjukkan kode bayarmu di kasir ${name}. Ada biaya admin ${rupiah(fee)}.`,
    `Show your payment code at the ${name} till, which adds a fee of ${rupiah(fee)}.`,
  ],
  minimum: 10_000,
  minutes: 180,
});

/** In the order in which they are offered. */
export const channels = {
  pulsa: {
    ...wallet('Pulsa', '#00bcf1', '10'),
    englishName: 'Credit',
    category: 'pulsa',
    about: ['Langsung dipotong dari pulsamu.', 'Taken straight from your credit.'],
  },
  gopay: wallet('GoPay', '#007f9e', '21'),
  dana: wallet('DANA', '#0d74c4', '22'),
  ovo: wallet('OVO', '#4c3494', '23'),
  shopeepay: wallet('ShopeePay', '#d63f1f', '24'),
  linkaja: wallet('LinkAja', '#d61f23', '25'),
  jenius: { ...wallet('Jenius', '#007db0', '26'), minimum: 10_000, minutes: 5 },
  cc: {
    ...wallet('Kartu Kredit/Debit', '#1d2340', '27'),
    englishName: 'Credit/Debit Card',
    about: ['Bayar dengan kartu di halaman aman bank.', "Pay by card on the bank's secure page."],
    minimum: 10_000,
  },
  vabca: bank('BCA', '#0060af', '39358'),
  vamandiri: bank('Mandiri', '#003d79', '88908'),
  vabni: bank('BNI', '#d9480f', '82410'),
  briva: bank('BRI', '#00529c', '26215'),
  vapermata: bank('Permata', '#0a8a5f', '85280'),
  alfamart: till('Alfamart', '#d71920', '8851', 2500),
  indomaret: till('Indomaret', '#0b5fae', '8852', 2500),
  outlet: till('Outlet QRIS', '#1d2340', '8853', 1000),
  retailink: till('Retailink', '#d9650a', '8854', 1000),
  offline: {
    ...till('Bayar di Lokasi', '#6d4bb0', '8855', 0),
    englishName: 'Pay at Location',
    about: ['Bayar di booth saat kamu ambil SIM Card.', 'Pay at the booth when you collect your SIM card.'],
    minimum: 0,
    minutes: 1440,
  },
} satisfies Record<string, Channel>;

export type ChannelCode = keyof typeof channels;

/**
 * Keys must be in lower case, since findChannel lowers the name before it looks here.
 */
const otherNames: Record<string, ChannelCode> = { minimarket: 'indomaret', velpa: 'linkaja' };

export const channelCodes = Object.keys(channels) as ChannelCode[];

/**
 * Ignores case and accepts other names: "Minimarket" gives "indomaret". An empty or unknown name
 * gives undefined, so callers must allow for that.
 */
export function findChannel(name = '') {
  const code = name.toLowerCase();
  return channelCodes.find(known => known === code || known === otherNames[code]);
}

/**
 * The declared return type lets callers read optional fields such as fee on any channel, including
 * those whose entry has none.
 */
export const channelOf = (code: ChannelCode): Channel => channels[code];

/**
 * Typed by category, so a new category does not compile until it has a title here.
 */
export const categoryTitles: Record<Channel['category'], Words> = {
  pulsa: ['Pulsa', 'Credit'],
  'non-tunai': ['Dompet Digital dan Kartu', 'E-wallets and Cards'],
  va: ['Transfer Bank', 'Bank Transfer'],
  tunai: ['Tunai', 'Cash'],
};
