import { dayjs } from '@/utils/time';
import type { ServerPlanRemaining } from './records';

const noData = { total_offering: 0, remaining: '0', remaining_byte: 0, remaining_unit: 'GB' };

const samplePlan = (size: number, remaining: number) => ({
  size,
  unit: 'GB',
  remaining: String(remaining),
  remaining_unit: 'GB',
  remaining_byte: remaining * 1024 ** 3,
  expiryDate: dayjs().add(30, 'day').format('YYYY-MM-DD 23:59:59'),
});

/** What a guest is shown in place of a line of their own. */
export const guestQuota = (): ServerPlanRemaining => ({
  total: {
    credit: { total_offering: 0 },
    data_plan: noData,
    data_addon: noData,
    voice: { total_offering: 0, used: 0, unit_id: 'Menit', unit_en: 'Minutes' },
  },
  detail: {
    data_plan: [{ ...samplePlan(10, 8), plan_id: 'guest-data', title_id: 'Kuota 10 GB', title_en: '10 GB Data' }],
    data_addon: [
      {
        ...samplePlan(2, 1.5),
        plan_id: 'guest-addon',
        title_id: 'Topping Musik',
        title_en: 'Music Topping',
        image: '',
      },
    ],
  },
});
