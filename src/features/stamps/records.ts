import type {
  KstampHistory,
  KstampHistoryEntry,
  KstampHistoryGroup,
  KstampMerchandise,
  KstampMission,
  KstampMissionCategory,
} from '@/store/slices/kstamp';

type Numeric = number | string;
type Sent<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };
type Texts<Name extends string> = Record<Name, string>;
type Numbers<Name extends string> = Record<Name, Numeric>;

export type ServerKstampProfile = Sent<Numbers<'total_kstamp' | 'today_kstamp'> & Texts<'valid_until'>>;

type ServerMission = Sent<Texts<'mission_id' | 'mission_name_id' | 'mission_name_en' | 'app_code'> & Numbers<'amount'>>;

type ServerMissionCategory = Sent<
  Texts<'category_id' | 'category' | 'category_description_id' | 'category_description_en'> &
    Numbers<'max_daily' | 'mission_status'> & { mission_config: ServerMission[] }
>;

export type ServerKstampConfiguration = Sent<
  Numbers<'kcoin' | 'daily_max_kstamp'> & { config: ServerMissionCategory[] }
>;

type ServerHistoryEntry = Sent<
  Texts<'type' | 'category' | 'category_item_id' | 'name_id' | 'name_en' | 'transaction_date'> & Numbers<'amount'>
>;

type ServerHistoryGroup = Sent<{ group: string; data_group: ServerHistoryEntry[] }>;

export type ServerKstampHistory = Sent<
  Numbers<'current_page' | 'per_page' | 'to' | 'total'> & { data: ServerHistoryGroup[] }
>;

export type ServerStampItem = Sent<
  Texts<'merchandise_type' | 'merchandise_name_id' | 'merchandise_name_en' | 'merchandise_image'> &
    Texts<'description_id' | 'description_en'> &
    Numbers<'merchandise_id' | 'redeem_amount' | 'initial_stock' | 'available_stock'>
>;

export type ServerSubmission = Sent<Numbers<'new_total_stamp' | 'today_earned_stamp' | 'earned_stamp'>>;

const count = (value?: Numeric | null) => Number(value) || 0;

const inBoth = (id?: string | null, en?: string | null) => ({ id: id ?? '', en: en ?? '' });

export const transformProfileKstamp = (data?: ServerKstampProfile | null) => ({
  totalKstamp: count(data?.total_kstamp),
  todayKstamp: count(data?.today_kstamp),
  validUntil: data?.valid_until ?? '',
});

export const transformConfigurationKstamp = (data?: ServerKstampConfiguration | null) => ({
  dailyMaxKstamp: count(data?.daily_max_kstamp),
  kCoin: count(data?.kcoin),
});

export const transformSubMission = (missions?: ServerMission[] | null): KstampMission[] =>
  (missions ?? []).map(mission => ({
    missionId: mission.mission_id ?? '',
    missionName: inBoth(mission.mission_name_id, mission.mission_name_en),
    applicationCode: mission.app_code ?? '',
    amount: count(mission.amount),
  }));

export const transformMissionKstamp = (categories?: ServerMissionCategory[] | null): KstampMissionCategory[] =>
  (categories ?? []).map(category => ({
    categoryId: category.category_id ?? '',
    category: category.category ?? '',
    categoryDescription: inBoth(category.category_description_id, category.category_description_en),
    maxDaily: count(category.max_daily),
    missionStatus: category.mission_status ?? 1,
    missionConfig: transformSubMission(category.mission_config),
  }));

export const transformListDataHistory = (entries?: ServerHistoryEntry[] | null): KstampHistoryEntry[] =>
  (entries ?? []).map(entry => ({
    type: entry.type ?? '',
    category: entry.category ?? '',
    categoryItemId: entry.category_item_id ?? '',
    name: { id: entry.name_id ?? undefined, en: entry.name_en ?? undefined },
    amount: entry.amount ?? undefined,
    transactionDate: entry.transaction_date ?? undefined,
  }));

export const transformListHistory = (groups?: ServerHistoryGroup[] | null): KstampHistoryGroup[] =>
  (groups ?? []).map(({ group, data_group }) => ({
    group: group ?? '',
    dataGroup: transformListDataHistory(data_group),
  }));

export function transformHistoryKstamp(answer?: ServerKstampHistory | null): KstampHistory {
  const page = parseInt(String(answer?.current_page), 10);
  return {
    currentPage: Number.isNaN(page) ? 1 : page,
    perPage: count(answer?.per_page),
    to: count(answer?.to),
    total: count(answer?.total),
    data: transformListHistory(answer?.data),
  };
}

export const transformKstampMerchandise = (items?: ServerStampItem[] | null): KstampMerchandise[] =>
  (items ?? []).map(item => ({
    merchandiseId: item.merchandise_id ?? '',
    merchandiseType: item.merchandise_type ?? '',
    merchandiseName: inBoth(item.merchandise_name_id, item.merchandise_name_en),
    merchandiseImage: item.merchandise_image ?? '',
    redeemAmount: count(item.redeem_amount),
    initialStock: count(item.initial_stock),
    availableStock: count(item.available_stock),
    description: { id: item.description_id ?? undefined, en: item.description_en ?? undefined },
  }));

export const transformSubmitMission = (data?: ServerSubmission | null) => ({
  totalKstamp: count(data?.new_total_stamp),
  todayEarnKstamp: count(data?.today_earned_stamp),
  earnedStamp: count(data?.earned_stamp),
});
