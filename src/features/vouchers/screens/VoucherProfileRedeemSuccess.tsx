import { useEffect, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { useBackKey, useLinksFromResult } from '@/components';
import { AppRouteReset } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearSelectedVoucherProfile, clearVoucherProfileSearch } from '@/store/slices/voucher';
import { SuccessRedeemVoucherCode } from '../views/SuccessRedeemVoucherCode';

export function VoucherProfileRedeemSuccess({ navigation }: ScreenProps<'VOUCHERPROFILEREDEEMSUCCESS'>) {
  const dispatch = useAppDispatch();
  const selected = useAppSelector(state => state.voucher.selectedVoucherProfile);
  // The selection is cleared while the page is still sliding out.
  const [voucher] = useState(selected);

  useEffect(() => {
    if (!voucher) return;
    const { id, title, voucher_code, redeem_points } = voucher;
    Analytic.successRedeemVoucher({ rewards_id: id, rewards_name: title, voucher_code, rewards_cost: redeem_points });
  }, [voucher]);

  function toDashboard() {
    if (!navigation.isFocused()) return;
    dispatch(clearVoucherProfileSearch());
    dispatch(clearSelectedVoucherProfile());
    AppRouteReset({ index: 0, routes: [{ name: 'DASHBOARD' }] });
  }
  useBackKey(toDashboard);
  useLinksFromResult(toDashboard);

  return <SuccessRedeemVoucherCode voucher={voucher} toDashboard={toDashboard} />;
}
