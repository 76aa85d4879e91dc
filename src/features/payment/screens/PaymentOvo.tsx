/*
 * Collects a phone number and pays by OVO, with one stage value deciding what is shown. Submitting
 * moves from 'form' to 'waiting', which replaces the form with the waiting page. Closing that page
 * or a failed attempt moves to 'covered', where the form is back but can't send. The end of the
 * attempt returns to 'form'.
 */
import { useState } from 'react';
import { showFailure, useErrand, useFocus, useHasFocus, useScreenCalls, useUntilInFront } from '@/components';
import { AppRoutePush } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { isHandled, isSoldOut, isVoucherRefusal } from '../failures';
import { OvoCard } from '../ovo/OvoCard';
import { OvoWaiting } from '../ovo/OvoWaiting';
import { payWithOvo } from '../ovo/steps';
import { useOvoCover } from '../ovo/useOvoCover';
import { openResultIfPaid } from '../paidCheck';
import type { ChannelParams, VoucherReturn } from '../routeParams';
import { useHeldPage } from '../useHeldPage';
import { ChannelForm } from '../views/ChannelForm';
import { offerPayingWithoutVoucher } from '../vouchers';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTOVO: ChannelParams;
  }
}

/**
 * Counted in characters of the phone field: at 7 the button stays off, at 8 it comes on.
 */
const SHORTEST_NUMBER = 8;

export function PaymentOvo({ navigation, route }: ScreenProps<'PAYMENTOVO'>) {
  const { paymentType, submitOrder, onSoldOut } = route.params ?? {};
  const dispatch = useAppDispatch();
  useErrand(route.params);
  const chosen = useAppSelector(state => state.order.draft.payment);
  // Kept from the first render, as useState ignores later initial values. A change of the draft's
  // payment in the store can't switch the method under a running attempt or its retry.
  const [method] = useState({ url: chosen?.url, type: chosen?.type });
  const [phone, setPhone] = useState('');
  const [stage, setStage] = useState<'form' | 'waiting' | 'covered'>('form');
  // True for the whole attempt, in 'covered' as well as in 'waiting'.
  const { goBack } = useHeldPage(navigation, stage !== 'form');
  const { send } = useScreenCalls();
  const onReturn = useScreenCalls();
  // During an attempt the paid check on focus is skipped, since the attempt settles its own
  // outcome.
  useFocus(() => stage === 'form' && onReturn.ask(openResultIfPaid()));
  useOvoCover(useHasFocus() && stage === 'covered');
  const untilInFront = useUntilInFront();

  // The button acts a moment after the tap, by when the attempt may be over.
  const stopWaiting = () => setStage(current => (current === 'waiting' ? 'covered' : current));

  const chooseVoucher = (param: VoucherReturn) =>
    AppRoutePush('VOUCHERPAYMENTMENU', { submitOrder, from: 'PAYMENTOVO', param });

  const submit = () => {
    send(
      dispatch => {
        // Set inside the thunk, so the page changes only once send really starts the attempt.
        setStage('waiting');
        const steps = { submitOrder, onSoldOut, untilInFront, onFailed: stopWaiting };
        // Runs on success and on failure alike. Without it a failed attempt would stay 'covered'
        // and canSend would remain false.
        return dispatch(payWithOvo({ phone, method, paymentType, ...steps })).finally(() => setStage('form'));
      },
      {
        onFail(failure) {
          if (isVoucherRefusal(failure)) dispatch(offerPayingWithoutVoucher(submit, chooseVoucher));
          else if (onSoldOut && isSoldOut(failure)) onSoldOut(failure);
          else if (!isHandled(failure)) dispatch(showFailure('payment by OVO', failure));
        },
      },
    );
  };

  if (stage === 'waiting') return <OvoWaiting onClose={stopWaiting} />;
  return (
    <ChannelForm
      steps={['title.payment.ovoDes1', 'title.payment.ovoDes2']}
      canSend={stage === 'form' && phone.length >= SHORTEST_NUMBER}
      onSend={submit}
      onBack={goBack}
    >
      <OvoCard phone={phone} onChangeText={setPhone} />
    </ChannelForm>
  );
}
