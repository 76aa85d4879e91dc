import { CONST } from '@/config/CONST';
import type { ServerTransaction, ServerTransactionItem } from '@/features/history/records';
import { dayjs } from '@/utils/time';

const purchase = (number: number, daysAgo: number, picture: string, item: ServerTransactionItem) => ({
  id: number,
  invoice: `INV-000${number}`,
  order_id: String(number),
  payment_method: 'Pulsa',
  status: 'success',
  order_type: 'vodazo',
  date_string: dayjs().subtract(daysAgo, 'day').format('DD-MM-YYYY [12:00:00]'),
  total_price: item.price,
  image: `${CONST.url.website}/media/${picture}.png`,
  is_repurchase: true,
  items: [{ id: `guest-${number}`, plan_type: 'package', unit_type: 'data', ...item }],
});

/** What a guest is shown in place of purchases of their own. */
export function guestTransactions(language: string): ServerTransaction[] {
  const title = (id: string, en: string) => ({ title: language === 'en' ? en : id });
  return [
    purchase(3, 2, 'package-own', {
      ...title('Racik Sendiri', 'Build Your Own'),
      price: 42_000,
      quota: 10,
      validity: 30,
      is_byop: true,
      charge_id: '10030',
    }),
    purchase(2, 9, 'package-week', { ...title('Mingguan Seru', 'Weekly Fun'), price: 25_000, quota: 7, validity: 7 }),
    purchase(1, 39, 'package-month', {
      ...title('Bulanan Pas', 'Monthly Fit'),
      price: 55_000,
      quota: 15,
      validity: 30,
    }),
  ];
}
