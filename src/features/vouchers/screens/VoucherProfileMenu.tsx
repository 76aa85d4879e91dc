import { useLayoutEffect, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { useScreenCalls } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearVoucherProfileSearch, setSelectedVoucherProfile, type PaymentVoucher } from '@/store/slices/voucher';
import { postVoucherProfileSearch } from '../actions';
import { verdictOf, type CodeVerdict } from '../codeSearch';
import { VoucherCode } from '../views/VoucherCode';

export function VoucherProfileMenu({ navigation }: ScreenProps<'VOUCHERPROFILEMENU'>) {
  const dispatch = useAppDispatch();
  const result = useAppSelector(state => state.voucher.voucherProfileSearch);
  const [voucherCode, setVoucherCode] = useState('');
  const [verdict, setVerdict] = useState<CodeVerdict>();
  const { ask, callOff } = useScreenCalls();

  useLayoutEffect(() => {
    Analytic.onLoadPromoCode();
    dispatch(clearVoucherProfileSearch());
  }, [dispatch]);

  function judge(outcome: CodeVerdict) {
    if (outcome === 'wrong') Analytic.voucherCodeNotFound({ voucherCode });
    setVerdict(outcome);
  }

  function search() {
    setVerdict(undefined);
    callOff();
    ask(postVoucherProfileSearch({ body: { voucher_code: voucherCode } }), {
      onDone: found => (found ? Analytic.voucherCodeFound({ voucherCode }) : judge('wrong')),
      onFail: failure => judge(verdictOf(failure)),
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
      verdict={verdict}
      onChangeText={setVoucherCode}
      handleSearchVoucher={search}
      onPressVoucher={open}
      navigationGoBack={navigation.goBack}
    />
  );
}
