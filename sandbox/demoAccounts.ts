/*
 * Holds the demo people as partial account records, one for each number in a table of phone
 * numbers. A record is put together by spreading: name and email from a helper, for some a shared
 * set of subscriber fields, then what sets the person apart, chiefly the account status. The start
 * page's guide reads the same table, so a number changed here changes there too.
 */
import type { Account } from './accounts';

/**
 * The key tells people apart where the status can't: `paid`, `paidPickup` and `missedAlfamart` all
 * have the status 'paid'. Numbers begin with the country code 62 and have no plus sign.
 */
export const demoNumbers = {
  active: '6285100000001',
  friend: '6285100000002',
  registered: '6285100000003',
  pendingPayment: '6285100000004',
  paid: '6285100000005',
  pendingActivation: '6285100000006',
  expired: '6285100000007',
  legacy: '6285100000008',
  ordered: '6285100000021',
  paidPickup: '6285100000022',
  paidEcommerce: '6285100000023',
  paidLocationBound: '6285100000024',
  missedIndomaret: '6285100000025',
  missedAlfamart: '6285100000026',
  simReplaced: '6285100000027',
  neverOnNetwork: '6285100000028',
  neverActivated: '6285100000029',
  unsubscribed: '6285100000030',
  legacyPaid: '6285100000031',
  undecided: '6285100000032',
  incompleteIdentity: '6285100000033',
};

const person = (name: string) => ({ name, email: `${name.toLowerCase().replace(' ', '.')}@example.com` });

/**
 * Spread ahead of a record's own fields, which therefore win: Maya keeps the complete identity but
 * replaces 'activated' with 'expired_number'.
 */
const subscriber = { account_status: 'activated', is_complete_niknokk: true } as const;

/**
 * The last record is 'activated' without the subscriber fields, so its identity is not marked
 * complete and `updateNikNokk` has something to do.
 */
export const demoAccounts: Partial<Account>[] = [
  {
    ...person('Sari Wulandari'),
    ...subscriber,
    phone: demoNumbers.active,
    birth_date: '1999-08-17',
    referral_code: 'SARI851',
    referral_detail: { name_id: '+5 GB', name_en: '+5 GB' },
  },
  { ...person('Bima Pratama'), ...subscriber, phone: demoNumbers.friend, referral_code: 'BIMA851' },
  { ...person('Dewi Lestari'), phone: demoNumbers.registered, account_status: 'registered' },
  { ...person('Raka Saputra'), phone: demoNumbers.pendingPayment, account_status: 'pending_payment' },
  { ...person('Intan Permata'), phone: demoNumbers.paid, account_status: 'paid' },
  { ...person('Yoga Nugraha'), phone: demoNumbers.pendingActivation, account_status: 'pending_activation' },
  { ...person('Maya Anggraini'), ...subscriber, phone: demoNumbers.expired, account_status: 'expired_number' },
  { ...person('Agus Santoso'), phone: demoNumbers.legacy, account_status: 'legacy_registered' },
  { ...person('Putu Wirawan'), phone: demoNumbers.ordered, account_status: 'ordered' },
  { ...person('Lina Marlina'), phone: demoNumbers.paidPickup, account_status: 'paid' },
  { ...person('Fajar Hidayat'), phone: demoNumbers.paidEcommerce, account_status: 'paid' },
  { ...person('Citra Kirana'), phone: demoNumbers.paidLocationBound, account_status: 'paid' },
  { ...person('Hendra Gunawan'), phone: demoNumbers.missedIndomaret, account_status: 'paid' },
  { ...person('Wulan Septiani'), phone: demoNumbers.missedAlfamart, account_status: 'paid' },
  {
    ...person('Rizky Ramadhan'),
    phone: demoNumbers.simReplaced,
    account_status: 'paid',
    is_order_request_sim: true,
    is_request_sim_success: true,
  },
  { ...person('Tono Sudarto'), phone: demoNumbers.neverOnNetwork, account_status: 'expired_no_network' },
  { ...person('Ayu Kartika'), phone: demoNumbers.neverActivated, account_status: 'expired_not_activated' },
  { ...person('Dimas Prakoso'), phone: demoNumbers.unsubscribed, account_status: 'unsubscribed' },
  { ...person('Eko Purnomo'), phone: demoNumbers.legacyPaid, account_status: 'legacy_paid' },
  { ...person('Nina Kusuma'), phone: demoNumbers.undecided, account_status: 'pending' },
  { ...person('Galih Wicaksono'), phone: demoNumbers.incompleteIdentity, account_status: 'activated' },
];
