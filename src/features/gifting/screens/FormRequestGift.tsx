import { useEffect } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { Color, showPopup, Text, Theme, useAtOpening, useScreenCalls } from '@/components';
import { type PaymentPopup } from '@/features/payment/popups';
import { transformText } from '@/languages/languageHelper';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { store } from '@/store/store';
import { localNumber } from '@/utils/phoneNumbers';
import { GiftFormView } from '../form/GiftFormView';
import { noNumberToAskPopup, numberTooShortPopup, ownNumberPopup, reachedLimit } from '../form/popups';
import { chooseAskedNumber, findProvider, prepareRequestForm, showAskedRefusal } from '../form/sending';
import { useGiftForm } from '../form/useGiftForm';
import type { ValidateNumberResult } from '../records';

const LEAST_DIGITS = 12;

export function FormRequestGift({ navigation }: ScreenProps<'FORMREQUESTGIFT'>) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const history = useAppSelector(state => state.gifting.historyRequest);
  const { ask } = useScreenCalls();
  const {
    check,
    isMisspelt,
    clearPhone: _,
    ...form
  } = useGiftForm({
    checkNumber: findProvider,
    leadsToSettings: false,
  });
  const { phone, note } = form;
  useAtOpening(prepareRequestForm());
  useEffect(() => Analytic.onLoadFormRequestGift(), []);

  function refuse(popup: PaymentPopup) {
    Analytic.onLoadRequestWrongNumber();
    dispatch(showPopup(popup));
  }

  function goOn(checked: ValidateNumberResult) {
    const limit = reachedLimit(checked);
    if (!limit) return navigation.push('PACKAGEGIFT');
    limit.report?.();
    dispatch(showPopup(limit.popup));
  }

  function submitProcess() {
    if (!phone) return void dispatch(showPopup(noNumberToAskPopup));
    if (phone.length < LEAST_DIGITS) return refuse(numberTooShortPopup);
    if (phone === localNumber(store.getState().profile.phone)) return refuse(ownNumberPopup);
    ask(chooseAskedNumber({ phone, note }), { onDone: goOn, onFail: failure => dispatch(showAskedRefusal(failure)) });
  }

  return (
    <GiftFormView
      {...form}
      name="FormRequestGift"
      navbar="gift.navbar.request"
      title="gift.form.titleRequestGift"
      numberLabel="gift.form.requestToPhone"
      hint={
        <>
          <Text caption md color={Color.grey100} text="gift.form.inputKelvoNumber1" />
          <Text caption md bold color={Theme.primary()} text="gift.form.inputKelvoNumber2" />
          {transformText('gift.form.inputKelvoNumber5', language).trim()}
        </>
      }
      providerIcon={check.data?.icon}
      isError={isMisspelt}
      history={history}
      historyTitle="gift.history.requestHistory"
      submitProcess={submitProcess}
      navigateBack={() => navigation.goBack()}
    >
      <Text html text="gift.form.descRequestGift" />
    </GiftFormView>
  );
}
