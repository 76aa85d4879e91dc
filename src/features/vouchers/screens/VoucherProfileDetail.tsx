import { Analytic } from '@/analytics/Analytic';
import { showPopup, UNSETTLED, useScreenCalls } from '@/components';
import { useHeldPage } from '@/features/payment/useHeldPage';
import { profileVoucherPopup } from '@/features/payment/voucherRefusals';
import { AppRouteReset } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { PaymentVoucher } from '@/store/slices/voucher';
import { redeemCode } from '../redeem/typedCode';
import { VoucherPage } from '../views/VoucherPage';

export function VoucherProfileDetail({ navigation }: ScreenProps<'VOUCHERPROFILEDETAIL'>) {
  const dispatch = useAppDispatch();
  const voucher = useAppSelector(state => state.voucher.selectedVoucherProfile);
  const isRedeeming = useAppSelector(state => state.voucher.redeemVoucherProfileInProgress);
  const { goBack } = useHeldPage(navigation, isRedeeming);
  const { commit } = useScreenCalls();

  function redeem({ id, title, category, voucher_code }: PaymentVoucher) {
    commit(redeemCode(voucher_code), {
      onDone: () => AppRouteReset({ index: 0, routes: [{ name: 'VOUCHERPROFILEREDEEMSUCCESS' }] }),
      onFail(failure) {
        if (failure === UNSETTLED) return;
        const report = { rewardId: id, rewardName: title, rewardType: category, voucherCode: voucher_code };
        Analytic.failedRedeemRewards(report);
        dispatch(showPopup(profileVoucherPopup(failure)));
      },
    });
  }

  return (
    <VoucherPage
      testID="screen-VoucherProfileDetail"
      voucher={voucher}
      isBusy={isRedeeming}
      onPressBack={goBack}
      onPressUse={redeem}
    />
  );
}
