import type { Bilingual } from '@/store/shapes';
import type { AppVersion, ChangelogEntry, EntryPoints, GlobalConfigs } from '@/store/slices/setting';
import type {
  InBoth,
  ServerConsent,
  ServerEntryPoints,
  ServerGlobalConfigs,
  ServerPlatformStatus,
  ServerPlatformVersion,
  ServerSurvey,
  ServerSurveyQuestion,
  UserConsentData,
} from './types';

const bothOf = <Name extends string>(record: NoInfer<InBoth<Name>>, name: Name): Bilingual => ({
  id: record[`${name}_id` as const] ?? '',
  en: record[`${name}_en` as const] ?? '',
});

const byPlatform = <Item extends { platform: string }, Result>(items: Item[], transform: (item: Item) => Result) =>
  Object.fromEntries(items.map(item => [item.platform, transform(item)])) as Record<string, Result | undefined>;

const transformStatus = (item: ServerPlatformStatus) => ({
  code: item.code,
  status: item.status,
  title: bothOf(item, 'title'),
  desc: bothOf(item, 'desc'),
  partialMaintenanceContent: item.partial_maintenance_content,
});

const transformChangelog = (entry?: Partial<ChangelogEntry> | null): ChangelogEntry => ({
  title: entry?.title ?? '',
  desc: entry?.desc ?? '',
  cta: entry?.cta,
  image_illustration: entry?.image_illustration,
});

const transformVersion = (item: ServerPlatformVersion): AppVersion => ({
  build: item.build,
  version: item.version,
  isForceUpdate: item.is_force_update,
  isSoftUpdate: item.is_soft_update,
  title: bothOf(item, 'title'),
  desc: bothOf(item, 'desc'),
  changelog: { id: transformChangelog(item.changelog_id), en: transformChangelog(item.changelog_en) },
});

export type PlatformStatus = ReturnType<typeof transformStatus>;

export const formatStatusCode = (items: ServerPlatformStatus[]) => byPlatform(items, transformStatus);

export const formatVersionCode = (items: ServerPlatformVersion[]) => byPlatform(items, transformVersion);

const transformEntryPoints = (places?: ServerEntryPoints | null): EntryPoints => ({
  zAvez: Boolean(places?.k_plan),
  updates: Boolean(places?.updates),
  selectPackage: Boolean(places?.select_package),
  selectTopping: Boolean(places?.select_topping),
  profile: Boolean(places?.profile),
  autorenewal: Boolean(places?.autorenewal),
  netflix: Boolean(places?.netflix),
  youtubePremium: Boolean(places?.youtube_premium),
  physicalVoucher: Boolean(places?.physical_voucher),
});

export const transformGlobalConfigs = (data: ServerGlobalConfigs): GlobalConfigs => ({
  autorenewalEntryPoints: transformEntryPoints(data.autorenewal_entry_points),
  physicalVoucherEntryPoints: transformEntryPoints(data.physical_voucher_entry_points),
  flashsaleEntryPoints: transformEntryPoints(data.flashsale_entry_points),
  labelNewProfileEntryPoints: transformEntryPoints(data.label_new_profile_entry_points),
  autorenewalBannerIntroTitle: data.autorenewal_intro_title,
  autorenewalBannerIntroDescription: data.autorenewal_intro_desc,
  autorenewalBannerIntroImage: data.autorenewal_intro_icon,
  autorenewalEntryPointBannerTitle: data.autorenewal_config_title,
  autorenewalEntryPointBannerImage: data.autorenewal_config_icon,
  autorenewalUspList: data.autorenewal_usp_list.map(({ usp_title, usp_image }) => ({
    img: { uri: usp_image },
    description: usp_title,
    translate: false,
  })),
});

export const transformUserConsentData = (data: ServerConsent): UserConsentData => ({
  termsId: data.terms_id,
  termsVersionId: data.terms_version_id,
  title: bothOf(data, 'title'),
  description: bothOf(data, 'description'),
});

export const transformUserConsentStatus = (data: { user_consent_status: boolean | number }) => ({
  userConsentStatus: data.user_consent_status,
});

const transformDataNetPromotorScore = (question: ServerSurveyQuestion, index: number) => ({
  index,
  id: question.id,
  title: bothOf(question, 'title'),
  maxText: bothOf(question, 'max_scale_text'),
  minText: bothOf(question, 'min_scale_text'),
  type: question.type,
  defaultAnswer: question.default_answer,
  isMandatory: question.is_mandatory,
  answers: (question.answers ?? []).map(answer => ({ value: answer.value, text: bothOf(answer, 'text') })),
});

export const transformNetPromotorScore = (data: ServerSurvey) => ({
  trxId: data.id_trx,
  questions: (data.questions ?? []).map(transformDataNetPromotorScore),
});

export type NetPromotorScoreSurvey = ReturnType<typeof transformNetPromotorScore>;
