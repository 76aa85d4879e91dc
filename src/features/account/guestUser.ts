import type { UserRecord } from './types';

export const guestUser: UserRecord = {
  user_id: 0,
  sub: '100000000000000000000',
  source: 'google-oauth2',
  name: 'Guest Mode',
  phone: '62851XXXXXXXX',
  account_status: 'guest',
  user_group: null,
  created_at: '2019-11-04T20:46:57.000000Z',
  referral_detail: { name_id: 'Bonus 2 GB', name_en: 'Bonus 2 GB' },
  user_consent: true,
  is_join_vanilla: true,
  is_complete_niknokk: true,
  is_request_sim: true,
};
