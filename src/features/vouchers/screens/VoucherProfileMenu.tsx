import { useLayoutEffect } from 'react';
import { Analytic } from '@/analytics/Analytic';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearVoucherProfileSearch, setSelectedVoucherProfile, type PaymentVoucher } from '@/store/slices/voucher';
import { postVoucherProfileSearch } from '../actions';
import { useCodeSearch } from '../useCodeSearch';
import { VoucherCode } from '../views/VoucherCode';

export function VoucherProfileMenu({ navigation }: ScreenProps<'VOUCHERPROFILEMENU'>) {
  const dispatch = useAppDispatch();
  const result = useAppSelector(state => state.voucher.voucherProfileSearch);
  const { code, setCode, verdict, search } = useCodeSearch(
    voucher_code => postVoucherProfileSearch({ body: { voucher_code } }),
    voucherCode => Analytic.voucherCodeNotFound({ voucherCode }),
  );

  useLayoutEffect(() => {
    Analytic.onLoadPromoCode();
    dispatch(clearVoucherProfileSearch());
  }, [dispatch]);

  function open(voucher: PaymentVoucher) {
    dispatch(setSelectedVoucherProfile(voucher));
    navigation.navigate('VOUCHERPROFILEDETAIL');
  }

  return (
    <VoucherCode
      voucher={result}
      voucherCode={code}
      verdict={verdict}
      onChangeText={setCode}
      handleSearchVoucher={search}
      onPressVoucher={open}
      navigationGoBack={navigation.goBack}
    />
  );
}
