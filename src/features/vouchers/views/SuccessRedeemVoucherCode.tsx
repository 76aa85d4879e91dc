import { Button } from '@/components';
import { CheerPage } from '@/features/loyalty/rewardPage/CheerPage';
import { transformText } from '@/languages/languageHelper';
import { useLanguage } from '@/store/hooks';

type Props = { voucher?: { title?: string } | null; toDashboard?: () => unknown };

export function SuccessRedeemVoucherCode({ voucher, toDashboard }: Props) {
  const language = useLanguage();
  const leave = () => toDashboard?.();
  return (
    <CheerPage
      testID="SuccessRedeemVoucherCode"
      picture="img-success-redeem"
      title={transformText('text.successRedeemVoucher', language, { name: voucher?.title ?? '' })}
      text={transformText('text.descSuccessRedeem', language)}
      onClose={leave}
    >
      <Button white name="BackToDashboardId" title="button.backToDashboard" onPress={leave} />
    </CheerPage>
  );
}
