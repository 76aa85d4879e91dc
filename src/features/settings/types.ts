import type { Bilingual } from '@/store/shapes';
import type { ChangelogEntry, FeatureSwitch, PartialMaintenanceContent } from '@/store/slices/setting';

/** The servers send a text in two languages as two fields, "title_id" and "title_en". */
export type InBoth<Name extends string, Value = string> = Partial<Record<`${Name}_${'id' | 'en'}`, Value | null>>;

export type ServerPlatformStatus = InBoth<'title' | 'desc'> & {
  platform: string;
  code?: string | number | null;
  status?: unknown;
  partial_maintenance_content?: PartialMaintenanceContent[] | null;
};

export type ServerPlatformVersion = InBoth<'title' | 'desc'> &
  InBoth<'changelog', Partial<ChangelogEntry>> & {
    platform: string;
    build?: string | number | null;
    version: string;
    is_force_update?: boolean | number;
    is_soft_update?: boolean | number;
  };

export type ServerStatus = { status?: ServerPlatformStatus[]; version?: ServerPlatformVersion[] };

export type ServerSwitch = FeatureSwitch & { title: string };

export type ServerEntryPoints = Record<string, unknown>;

export type ServerGlobalConfigs = {
  autorenewal_entry_points?: ServerEntryPoints | null;
  physical_voucher_entry_points?: ServerEntryPoints | null;
  flashsale_entry_points?: ServerEntryPoints | null;
  label_new_profile_entry_points?: ServerEntryPoints | null;
  autorenewal_intro_title?: string;
  autorenewal_intro_desc?: string;
  autorenewal_intro_icon?: string;
  autorenewal_config_title?: string;
  autorenewal_config_icon?: string;
  autorenewal_usp_list: { usp_title: string; usp_image: string }[];
};

export type ServerConsent = InBoth<'title' | 'description'> & {
  terms_id: string | number;
  terms_version_id: string | number;
};

export type UserConsentData = {
  termsId: string | number;
  termsVersionId: string | number;
  title: Bilingual;
  description: Bilingual;
};

export type ServerSurveyQuestion = InBoth<'title' | 'max_scale_text' | 'min_scale_text'> & {
  id: string | number;
  type: string;
  default_answer?: string | number | null;
  is_mandatory?: boolean | number;
  answers?: (InBoth<'text'> & { value: string | number })[] | null;
};

export type ServerSurvey = { id_trx: string; questions?: ServerSurveyQuestion[] | null };

export type KeyedConfig = {
  value_config?: number | string | null;
  tnps_setting?: { type: string; value: string | number }[] | null;
  youtube_premium?: { url?: string }[] | null;
};
