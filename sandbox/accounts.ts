import { randomBytes } from 'node:crypto';
import { serverTime } from './core/time';

export type AccountStatus =
  | 'registered'
  | 'ordered'
  | 'pending_payment'
  | 'pending'
  | 'paid'
  | 'pending_activation'
  | 'activated'
  | 'unsubscribed'
  | 'expired_order'
  | 'expired_number'
  | 'expired_no_network'
  | 'expired_not_activated'
  | 'legacy_paid'
  | 'legacy_registered';

const newAccount = (id: number) => ({
  id,
  sub: `subject-${id}`,
  source: 'mobile',
  user_group: null as string | null,
  created_at: serverTime(),
  account_status: 'registered' as AccountStatus,
  name: '',
  email: '',
  /** With "62" in front; empty until a number has been chosen. */
  phone: '',
  picture: '',
  birth_date: '',
  language_setting: 'id',
  otp_setting: 0,
  user_consent: true,
  referral_code: '',
  referral_detail: null as { name_id: string; name_en: string } | null,
  address_information: null as Record<string, string> | null,
  is_unbinding: 0,
  is_rated: 0,
  is_join_vanilla: false,
  is_complete_niknokk: false,
  is_request_sim: false,
  is_order_request_sim: false,
  is_request_sim_success: false,
  /** 1 approved, 2 declined. */
  is_request_sim_approved: 0,
});

/** The user record, as the profile answers carry it. What else a feature knows of a user it keeps with `keptFor`. */
export type Account = ReturnType<typeof newAccount>;

/** "0851…", "+62851…" and "851…" all give "62851…". */
export const internationalNumber = (phone: string) => phone.replace(/^(\+?62|0)?/, '62');

/** What others call somebody who has given no name yet. */
export const nameOf = ({ name, phone, email }: Account) => name || phone.replace(/^62/, '0') || email;

export class Accounts {
  readonly all: Account[] = [];
  private readonly sessions = new Map<string, Account>();

  constructor(seeds: Partial<Account>[]) {
    for (const seed of seeds) this.add({ created_at: '2023-03-14 09:30:00', ...seed });
  }

  add(fields: Partial<Account> = {}) {
    const id = Math.max(1000, ...this.all.map(account => account.id)) + 1;
    const account = { ...newAccount(id), ...(JSON.parse(JSON.stringify(fields)) as Partial<Account>) };
    this.all.push(account);
    return account;
  }

  find(phone: string) {
    return this.all.find(account => account.phone === internationalNumber(phone));
  }

  /** For a number that must exist. */
  get(phone: string) {
    const account = this.find(phone);
    if (!account) throw new Error(`No account has the number ${phone}`);
    return account;
  }

  withToken(token?: string) {
    return token ? this.sessions.get(token) : undefined;
  }

  get signedIn() {
    return [...new Set(this.sessions.values())];
  }

  issueToken(account: Account) {
    const token = randomBytes(24).toString('base64url');
    this.sessions.set(token, account);
    return token;
  }

  revokeToken(token: string) {
    this.sessions.delete(token);
  }

  endSessionsOf(account: Account) {
    for (const [token, owner] of this.sessions) if (owner === account) this.sessions.delete(token);
  }
}
