import { Button } from '@/components';
import { CheerPage } from '@/features/loyalty/rewardPage/CheerPage';
import type { Action, OrderPageProps } from '@/features/receipts/pageProps';
import type { Language } from '@/languages/types';
import type { ReferralContent } from '@/store/slices/referral';
import { readStringParams } from '@/utils/texts';

type Props = Pick<OrderPageProps, 'profile'> & {
  selectedVoucher?: Partial<Record<`name_${Language}`, string | null>> | null;
  referralContent?: ReferralContent | null;
  onPress?: Action;
};

export function PaymentSuccessRedeemReward({ profile, selectedVoucher, referralContent: content, onPress }: Props) {
  const language = profile?.languagePreference ?? 'id';
  const packageName = selectedVoucher ? (selectedVoucher[`name_${language}`] ?? '') : 'Voucher';
  const uri = content?.redeem_success_image_mobile;
  return (
    <CheerPage
      testID="PaymentSuccessRedeemReward"
      picture={uri ? { uri } : undefined}
      title={readStringParams({ packageName }, content?.[`redeem_success_title_${language}`])}
      text={readStringParams({ packageName }, content?.[`redeem_success_description_${language}`])}
    >
      <Button white transparent name="BackToDashboardId" title="button.backToDashboard" onPress={() => onPress?.()} />
    </CheerPage>
  );
}
