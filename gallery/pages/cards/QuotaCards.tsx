/*
 * Shows the cards about remaining quota, top-up, history and recent transactions. The plans are
 * written out here with expiry dates counted from today, while the transactions come from guest
 * samples and pass through the history transform. Nothing is fetched, and the page keeps no state
 * of its own.
 */
import { View } from 'react-native';
import { transformTransaction } from '@/features/history/records';
import { ItemRemainingQuota } from '@/features/quota/ItemRemainingQuota';
import { CardRemainingUpdates } from '@/features/updates/views/CardRemainingUpdates';
import { CardCheckHistory } from '@/features/usage/plan/CardCheckHistory';
import { CardTopup } from '@/features/usage/plan/CardTopup';
import { ListDetailUsagePlan } from '@/features/usage/views/ListDetailUsagePlan';
import { BannerDashboard } from '@/spare/usage/BannerDashboard';
import { guestTransactions } from '@/spare/usage/guestTransactions';
import { ListLastThreeTransaction } from '@/spare/usage/ListLastThreeTransaction';
import { useLanguage } from '@/store/hooks';
import type { QuotaItem } from '@/store/slices/planRemaining';
import { dayjs } from '@/utils/time';
import { Specimen } from '../../Specimen';

/**
 * Stands for a quota that has loaded without trouble. The reload does nothing, so a card may call
 * it with no effect.
 */
const quota = { isLoading: false, isLost: false, reload() {} };

/**
 * The time is plain text in the pattern, so a date ends at 23:59 on its day whatever the hour now.
 * It is worked out once when the module loads, so a page left open past midnight keeps the old
 * dates.
 */
const inDays = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD 23:59:00');

/**
 * Base for the plans below, which spread it and replace fields. Amounts left are strings here,
 * while the total is a number.
 */
const unlimited: QuotaItem = {
  type: 'data',
  id: '107',
  title: 'Tanpa Batas',
  total: 100,
  unit: 'GB',
  remaining: '0',
  remainingUnit: 'GB',
  expiredAt: inDays(21),
  isUnlimited: true,
  capabilityDesc: '',
  capabilityLimit: '20',
  capabilityLimitUnit: 'Mbps',
};

/**
 * Covers a renewing plan, one over its limit that expires in 2 days, and a metered add-on. The
 * add-on has to switch isUnlimited off because it inherits true from the base. Its two amounts
 * must agree: 495.876 MB is 495_876_000 bytes at a million bytes each.
 */
const plans: QuotaItem[] = [
  { ...unlimited, isAutorenewal: true },
  { ...unlimited, isOverCapability: true, capabilityLimit: '1', expiredAt: inDays(2) },
  {
    ...unlimited,
    type: 'addon',
    title: 'Chat 500 MB',
    total: 500,
    unit: 'MB',
    remaining: '495.876',
    remainingUnit: 'MB',
    remainingByte: 495_876_000,
    isUnlimited: false,
    isAutorenewal: true,
  },
];

export function QuotaCards() {
  const lang = useLanguage();
  // The language is needed twice, once to make the raw records and once to transform them.
  const transactions = guestTransactions(lang).map(sent => transformTransaction(sent, lang));
  return (
    <>
      <Specimen title="Running plans">
        <ListDetailUsagePlan list={plans} lang={lang} />
      </Specimen>
      <Specimen title="A total">
        <ItemRemainingQuota
          lang={lang}
          data={{ type: 'voice', total: 100, remaining: 9, remainingUnit: '', isUnlimited: false }}
        />
      </Specimen>
      <Specimen title="Shortcuts">
        <CardTopup quota={quota} credits={1_500_000} isPhysicalVoucherEntrypointEnabled />
        <CardCheckHistory />
        <CardRemainingUpdates quota={quota} kcoin="1250" credits={1_500_000} dataRemaining="104.97 GB" />
      </Specimen>
      <Specimen title="Last transactions">
        <ListLastThreeTransaction lang={lang} list={transactions} />
      </Specimen>
      <Specimen title="Backdrop">
        <View style={{ height: 180, overflow: 'hidden' }}>
          <BannerDashboard />
        </View>
      </Specimen>
    </>
  );
}
