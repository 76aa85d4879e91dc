/*
 * Reports what is left on a line: the credit, totals for each kind of plan, and an entry for each
 * running plan. Plans are filtered by kind and end time when the call arrives, then go both
 * through the summing helpers and through entry. Nothing on the line is changed.
 */
import { ok, serverTime, type Call, type Feature } from '../../kit';
import { mediaPicture } from '../media';
import { lineOf, type Plan } from './state';
import { usagePage } from './usageLog';

const sum = (plans: Plan[], amount: (plan: Plan) => number) => plans.reduce((all, plan) => all + amount(plan), 0);

/**
 * Use beyond the size counts as nothing left, not as a negative amount.
 */
const left = (plan: Plan) => Math.max(plan.size - plan.used, 0);

/**
 * Amounts between 0 and 1 are given in MB: 0.5 becomes "500" MB. Others keep at most two decimals
 * without trailing zeros, so 2.5 stays "2.5" GB, and zero is "0" GB.
 */
function remainingData(gigabytes: number) {
  const isSmall = gigabytes > 0 && gigabytes < 1;
  return {
    remaining: String(isSmall ? Math.round(gigabytes * 1000) : Number(gigabytes.toFixed(2))),
    remaining_unit: isSmall ? 'MB' : 'GB',
    remaining_byte: Math.round(gigabytes * 1e9),
  };
}

const minutes = { unit: 'min', unit_id: 'Menit', unit_en: 'Minutes' };
const gigabytes = { unit: 'GB', unit_id: 'GB', unit_en: 'GB' };

const total = (plans: Plan[]) => ({
  total_offering: sum(plans, plan => plan.size),
  used: sum(plans, plan => plan.used),
  is_unlimited: plans.some(plan => plan.isUnlimited),
  user_autorenewal: plans.some(plan => plan.isAutorenewal),
});

/**
 * What is left is worked out for each plan before summing, so overuse of one does not reduce
 * another: 12 used of 10 and 1 used of 5 leave 4, not 3.
 */
const dataTotal = (plans: Plan[]) => ({ ...total(plans), ...remainingData(sum(plans, left)) });

/**
 * The kind decides which fields are added. For an unlimited data plan the size is a threshold and
 * not an end: the speed reads 20 Mbps until use reaches it, then 1.
 */
const entry = (call: Call, plan: Plan) => ({
  plan_id: plan.id,
  title_id: plan.title.id,
  title_en: plan.title.en,
  size: plan.size,
  used: plan.used,
  startDate: serverTime(plan.startsAt),
  expiryDate: serverTime(plan.endsAt),
  is_unlimited: Boolean(plan.isUnlimited),
  user_autorenewal: Boolean(plan.isAutorenewal),
  ...(plan.kind === 'voice'
    ? { ...minutes, remaining: String(plan.size - plan.used) }
    : { ...gigabytes, ...remainingData(left(plan)) }),
  ...(plan.kind === 'data' &&
    plan.isUnlimited && {
      is_over_capability: plan.used >= plan.size,
      capability_limit: plan.used >= plan.size ? '1' : '20',
      capability_limit_unit: 'Mbps',
      capability_desc: '',
      capability_faq_alias: 'batas-pemakaian-wajar',
    }),
  ...(plan.kind === 'addon' && {
    addon_category: plan.category ?? '',
    image: plan.picture ? mediaPicture(call, plan.picture) : '',
  }),
});

export const line: Feature = {
  signedIn: {
    getLastUsage: usagePage,
    getPlanRemaining(call) {
      const { credit, plans } = lineOf(call.account);
      // Ended plans stay in the line's list, so they must be sifted out at each reading.
      const running = (kind: Plan['kind']) => plans.filter(plan => plan.kind === kind && plan.endsAt > Date.now());
      const entries = (kind: Plan['kind']) => running(kind).map(plan => entry(call, plan));
      return ok({
        total: {
          credit: { total_offering: credit },
          data_plan: dataTotal(running('data')),
          data_addon: dataTotal(running('addon')),
          voice: { ...total(running('voice')), ...minutes },
        },
        detail: { data_plan: entries('data'), data_addon: entries('addon'), voice: entries('voice') },
      });
    },
  },
};
