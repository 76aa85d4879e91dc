/*
 * Takes a cashtag and pays with Jenius from a form. Sending runs payWithJenius with the tag and
 * the route's params. A failure is then sorted by kind into a voucher offer, a modal about the
 * tag, the opener's own sold-out handler or a general popup.
 */
import { useState } from 'react';
import { showPopup, useErrand, useScreenCalls, useUntilInFront } from '@/components';
import { AppRoutePush } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { isEmpty } from '@/utils/values';
import { isHandled, isSoldOut, isVoucherRefusal, refusalMessage } from '../failures';
import { JeniusCard } from '../jenius/JeniusCard';
import { ModalJeniusInvalidCashtag } from '../jenius/ModalJeniusInvalidCashtag';
import { isUnknownCashtag, payWithJenius } from '../jenius/steps';
import { paymentFailedPopup } from '../popups';
import type { ChannelParams, VoucherReturn } from '../routeParams';
import { useHeldPage } from '../useHeldPage';
import { ChannelForm } from '../views/ChannelForm';
import { offerPayingWithoutVoucher } from '../vouchers';

declare module '@/navigation/routes' {
  interface RouteParams {
    PAYMENTJENIUS: ChannelParams;
  }
}

export function PaymentJenius({ navigation, route }: ScreenProps<'PAYMENTJENIUS'>) {
  const { from, submitOrder, onSoldOut, paymentType } = route.params ?? {};
  const dispatch = useAppDispatch();
  useErrand(route.params);
  const [cashTag, setCashTag] = useState('');
  const [isNotFound, setNotFound] = useState(false);
  const { isRequestOpen, goBack } = useHeldPage(navigation);
  const { send } = useScreenCalls();
  const untilInFront = useUntilInFront();

  const chooseVoucher = (param: VoucherReturn) => AppRoutePush('VOUCHERPAYMAENTIJOIN', { submitOrder, from, param });

  // The voucher offer gets this same function as its retry, so a second attempt uses the cashtag
  // of the render that started the first.
  const submit = () => {
    send(payWithJenius(cashTag, { from, submitOrder, paymentType, untilInFront }), {
      onFail(failure) {
        // Has to come first, or a failure already dealt with would fall through to the general
        // popup at the end.
        if (isHandled(failure)) return;
        // The kinds are tried in order. A sold-out failure goes to the opener only if the route
        // brought an onSoldOut; without one it ends in the general popup, whose action is goBack.
        if (isVoucherRefusal(failure)) dispatch(offerPayingWithoutVoucher(submit, chooseVoucher));
        else if (isUnknownCashtag(failure)) setNotFound(true);
        else if (onSoldOut && isSoldOut(failure)) onSoldOut(failure);
        else dispatch(showPopup(paymentFailedPopup(refusalMessage(failure), goBack)));
      },
    });
  };

  return (
    <>
      <ChannelForm
        steps={[
          'title.payment.jeniusDes1',
          'title.payment.jeniusDes2',
          'title.payment.jeniusDes3',
          'title.payment.jeniusDes4',
        ]}
        canSend={!isEmpty(cashTag) && !isRequestOpen}
        onSend={submit}
        onBack={goBack}
      >
        <JeniusCard cashTag={cashTag} onChangeText={setCashTag} />
      </ChannelForm>
      <ModalJeniusInvalidCashtag visible={isNotFound} onPressButton={() => setNotFound(false)} />
    </>
  );
}
