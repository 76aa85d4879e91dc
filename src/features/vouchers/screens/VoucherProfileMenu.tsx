import { useLayoutEffect, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { useScreenCalls } from '@/components';
import { refusalMessage } from '@/features/payment/failures';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearVoucherProfileSearch, setSelectedVoucherProfile, type PaymentVoucher } from '@/store/slices/voucher';
import { postVoucherProfileSearch } from '../actions';
import { VoucherCode } from '../views/VoucherCode';

export function VoucherProfileMenu({ navigation }: ScreenProps<'VOUCHERPROFILEMENU'>) {
  const dispatch = useAppDispatch();
  const result = useAppSelector(state => state.voucher.voucherProfileSearch);
  const [voucherCode, setVoucherCode] = useState('');
  const [isNotFound, setNotFound] = useState(false);
  const { ask, callOff } = useScreenCalls();

  useLayoutEffect(() => {
    Analytic.onLoadPromoCode();
    dispatch(clearVoucherProfileSearch());
  }, [dispatch]);

  function search() {
    setNotFound(false);
    callOff();
    ask(postVoucherProfileSearch({ body: { voucher_code: voucherCode } }), {
      onDone: () => Analytic.voucherCodeFound({ voucherCode }),
      onFail(failure) {
        if (refusalMessage(failure) !== 'voucher not found') return;
        Analytic.voucherCodeNotFound({ voucherCode });
        setNotFound(true);
      },
    });
  }

  function open(voucher: PaymentVoucher) {
    dispatch(setSelectedVoucherProfile(voucher));
    navigation.navigate('VOUCHERPROFILEDETAIL');
  }

  return (
    <VoucherCode
      voucher={result}
      voucherCode={voucherCode}
      isNotFound={isNotFound}
      onChangeText={setVoucherCode}
      handleSearchVoucher={search}
      onPressVoucher={open}
      navigationGoBack={navigation.goBack}
    />
  );
}
