import type { PlanRemaining, QuotaItem, QuotaKind, QuotaTotal } from '@/store/slices/planRemaining';

type Language = 'id' | 'en';
type Flag = boolean | number | string | null;

interface ServerQuota {
  unit_id?: string;
  unit_en?: string;
  remaining_unit?: string;
  is_unlimited?: Flag;
  user_autorenewal?: Flag;
  is_autorenewal?: Flag;
}

interface ServerTotal extends ServerQuota {
  total_offering?: number;
  used?: number;
  remaining?: string;
  remaining_byte?: number;
}

interface ServerPlan extends ServerQuota {
  plan_id: string;
  title_id?: string;
  title_en?: string;
  size: number;
  unit: string;
  remaining: string;
  remaining_byte?: number | string;
  expiryDate: string;
  capability_faq_alias?: string;
  image?: string;
  addon_category?: string;
  is_over_capability?: Flag;
  capability_limit?: string;
  capability_limit_unit?: string;
  capability_desc?: string;
}

type ServerKind = 'data_plan' | 'voice' | 'data_addon';

export interface ServerPlanRemaining {
  total?: (Record<ServerKind, ServerTotal> & { credit: { total_offering: unknown } }) | null;
  detail?: Partial<Record<ServerKind, ServerPlan[] | null>> | null;
}

function flagsOf(quota: ServerQuota) {
  const renews = quota.user_autorenewal ?? quota.is_autorenewal;
  return { isUnlimited: Boolean(quota.is_unlimited), isAutorenewal: renews === undefined ? renews : Boolean(renews) };
}

const getDefaultTotalDashboard = (type: QuotaKind): QuotaTotal => ({
  type,
  total: 0,
  remaining: 0,
  remainingUnit: '',
  remainingByte: 0,
  isUnlimited: false,
  isAutorenewal: false,
});

function formatTotalDashboard(given: { type: QuotaKind; plan: ServerTotal; lang?: Language }): QuotaTotal {
  const { type, plan, lang = 'id' } = given;
  const total = plan.total_offering ?? 0;
  const shared = { type, total, ...flagsOf(plan) };
  if (type === 'voice') {
    return { ...shared, remaining: total - (plan.used ?? 0), remainingUnit: plan[`unit_${lang}`] || '' };
  }
  return {
    ...shared,
    remaining: plan.remaining ?? 0,
    remainingUnit: plan.remaining_unit ?? '',
    remainingByte: plan.remaining_byte,
  };
}

function formatDetailDashboard(given: { type: QuotaKind; p: ServerPlan; lang?: Language }): QuotaItem {
  const { type, p: plan, lang = 'id' } = given;
  const unit = plan[`unit_${lang}`] || plan.unit;
  const shared = {
    type,
    id: plan.plan_id,
    title: plan[`title_${lang}`] || '',
    total: plan.size,
    unit,
    remaining: plan.remaining,
    expiredAt: plan.expiryDate,
    capabilityFaqAlias: plan.capability_faq_alias,
    ...flagsOf(plan),
  };
  if (type === 'voice') return { ...shared, remainingUnit: unit };

  const data = { ...shared, remainingUnit: plan.remaining_unit || plan.unit, remainingByte: plan.remaining_byte };
  if (type === 'addon') return { ...data, image: plan.image, addonCategory: plan.addon_category };
  return {
    ...data,
    isOverCapability: Boolean(plan.is_over_capability),
    capabilityLimit: plan.capability_limit,
    capabilityLimitUnit: plan.capability_limit_unit,
    capabilityDesc: plan.capability_desc,
  };
}

const formatTotalItem = (items?: QuotaItem[]) => [...new Set(items?.map(item => String(item.id)))];

export function toPlanRemaining({ total, detail }: ServerPlanRemaining, lang?: Language): PlanRemaining {
  const credit = total?.credit.total_offering;
  const totalOf = (type: QuotaKind, kind: ServerKind) =>
    total ? formatTotalDashboard({ type, plan: total[kind], lang }) : getDefaultTotalDashboard(type);
  const plansOf = (type: QuotaKind, kind: ServerKind) =>
    (detail?.[kind] ?? []).map(p => formatDetailDashboard({ type, p, lang }));

  const detailQuota = {
    data: plansOf('data', 'data_plan'),
    voice: plansOf('voice', 'voice'),
    addon: plansOf('addon', 'data_addon'),
  };
  return {
    credits: typeof credit === 'number' ? Math.round(credit) : 0,
    listItem: formatTotalItem(Object.values(detailQuota).flat()),
    totalQuota: {
      data: totalOf('data', 'data_plan'),
      voice: totalOf('voice', 'voice'),
      addon: totalOf('addon', 'data_addon'),
    },
    detailQuota,
  };
}
