import type { ServerLoyaltyProfile } from './membership';

type Flag = boolean | number | string;

type Fields = {
  id: number | string;
  user_id: number | string;
  sub: string;
  source: string;
  user_group: string;
  created_at: string;
  account_status: string;
  name: string;
  email: string;
  phone: string | number;
  picture: string;
  birth_date: string;
  language_setting: string;
  otp_setting: boolean | number;
  user_consent: boolean | number;
  referral_code: string | number;
  referral_detail: { name_id?: string; name_en?: string };
  address_information: Record<string, string | number | null | undefined>;
  is_unbinding: Flag;
  is_rated: Flag;
  is_join_vanilla: Flag;
  is_complete_niknokk: Flag;
  is_request_sim: Flag;
  is_order_request_sim: Flag;
  is_request_sim_success: Flag;
  is_request_sim_approved: Flag;
  loyalty: ServerLoyaltyProfile;
};

/** The user as the servers send it. Any field may be absent or null. */
export type UserRecord = { [Name in keyof Fields]?: Fields[Name] | null };
