import { Analytic } from '@/analytics/Analytic';
import { insider } from '@/analytics/insider';
import { escapeHtml } from '@/components';
import { transformItemValueReward } from '@/features/catalogue/rewards';
import { transformText } from '@/languages/languageHelper';
import type { Language, TextKey } from '@/languages/types';
import type { RouteEntry } from '@/navigation/routes';
import type { RewardItem } from '@/store/rewardRecords';
import type { Thunk } from '@/store/types';
import { setCurrentRedeemNonTelco } from '@/utils/storage';
import type { RedeemSuccessParams } from './redeeming';
import { rewardEventParams } from './reports';
import { isNonTelcoReward } from './rules';

function sentenceOf(reward: RewardItem, subItemTitle: string, language: Language) {
  if (reward.isAdsora) {
    return transformText('loyalty.adsora.successRedeemReward', language, { name: escapeHtml(reward.title[language]) });
  }
  const name = `<b>${escapeHtml(subItemTitle)}</b>`;
  if (isNonTelcoReward(reward)) {
    return language === 'id' ? `<p>Reward ${name} siap digunakan</p>` : `${name} reward is ready to used`;
  }
  return language === 'id' ? `<p>Reward ${name} sudah aktif. Enjoy!` : `Your ${name} is already activated. Enjoy!`;
}

/** With a code the redeem's answer tells what was received; without one the catalogue does, but for the last day. */
export function receiptOf(params: Partial<RedeemSuccessParams> | undefined, language: Language) {
  const { reward = transformItemValueReward(), voucherCode, kCoin, subItemTitle, usageEndDate } = params ?? {};
  const title = reward.title[language];
  const received = voucherCode
    ? { name: subItemTitle?.[language] ?? '', cost: kCoin ?? 0 }
    : { name: title, cost: reward.kcoin };
  return {
    reward,
    title,
    voucherCode,
    cost: received.cost,
    validUntil: isNonTelcoReward(reward) ? usageEndDate : undefined,
    sentence: sentenceOf(reward, received.name, language),
  };
}

export type Receipt = ReturnType<typeof receiptOf>;

export type Exit = { title: TextKey; routes: RouteEntry[]; opensVoucher?: boolean };

const myRewards: RouteEntry[] = [{ name: 'DASHBOARD' }, { name: 'PROFILE' }, { name: 'REWARD' }];
const catalogue: Exit = {
  title: 'loyalty.button.useLater',
  routes: [{ name: 'DASHBOARD' }, { name: 'LOYALTYREWARDLIST' }],
};
const home: Exit = {
  title: 'loyalty.button.nonTelcoBackToDashboard',
  routes: [{ name: 'DASHBOARD', params: { screen: 'THELATEST' } }],
};
const usagePlan: Exit = {
  title: 'loyalty.button.goToZavez',
  routes: [{ name: 'DASHBOARD', params: { screen: 'USAGEPLAN' } }],
};

/** The main button, and perhaps a second one. */
export function exitsOf(reward: RewardItem): Exit[] {
  if (reward.isAdsora) return [{ title: 'loyalty.adsora.button.useNow', routes: myRewards }, catalogue];
  if (!isNonTelcoReward(reward)) return reward.isTelco ? [catalogue, usagePlan] : [catalogue];
  if (String(reward.offerType) === '10') return [home];
  const voucher: RouteEntry = { name: 'DETAILVOUCHERREWARD', params: { packageid: reward.packageId } };
  return [{ title: 'loyalty.button.seeVoucher', routes: [...myRewards, voucher], opensVoucher: true }, home];
}

export const backKeyExitOf = (reward: RewardItem) => (isNonTelcoReward(reward) ? home : catalogue);

export const recordRedeem =
  ({ reward, cost }: Receipt): Thunk =>
  async (_, getState) => {
    const { profile, loyalty } = getState();
    const ids = { userId: profile.id, rewardId: reward.packageId };
    const fields = { ...rewardEventParams(reward, profile.languagePreference), rewards_cost: cost };
    const { rewards_id, rewards_name } = fields;

    insider.onLoadSuccessRedeemReward(ids);
    Analytic.onLoadSuccessRedeemLoyaltyReward(fields, {
      rewards_cost: cost,
      rewards_id,
      rewards_name,
      total_kCoin: loyalty.profile?.kcoin ?? 0,
    });
    if (isNonTelcoReward(reward)) {
      await setCurrentRedeemNonTelco(JSON.stringify({ ...ids, image: reward.image, voucherName: reward.title }));
    }
  };
