import { useLoad } from '@/components';
import type { Action, PageProfile } from '@/features/receipts/pageProps';
import { getReferralContent } from '@/features/loyalty/referralActions';
import { PaymentSuccessRedeemReward } from '@/features/vouchers/views/PaymentSuccessRedeemReward';
import { SuccessRedeemVoucherCode } from '@/features/vouchers/views/SuccessRedeemVoucherCode';
import { useAppSelector, useLanguage } from '@/store/hooks';

/** A friend's bonus was redeemed. Without the server's words for that, those for any voucher serve. */
export function BonusResult({ profile, onPress }: { profile: PageProfile; onPress: Action }) {
  const language = useLanguage();
  const voucher = useAppSelector(state => state.voucher.selected);
  const content = useAppSelector(state => state.referral.cmsContent);
  const load = useLoad(getReferralContent(), { enabled: !content });

  if (!content && !load.isRunning) {
    return (
      <SuccessRedeemVoucherCode voucher={{ title: voucher?.[`name_${language}`] || 'Voucher' }} toDashboard={onPress} />
    );
  }
  return (
    <PaymentSuccessRedeemReward
      profile={profile}
      selectedVoucher={voucher}
      referralContent={content}
      onPress={onPress}
    />
  );
}
