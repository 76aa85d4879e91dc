import { useEffect } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { Color, showPopup, Text, Theme, useAtOpening, useBackKey, useScreenCalls } from '@/components';
import { AppRouteReset } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';
import { localNumber } from '@/utils/phoneNumbers';
import { GiftFormView } from '../form/GiftFormView';
import { numberTooShortPopup, ownNumberPopup } from '../form/popups';
import { checkRecipient, chooseRecipient, prepareSendForm, showRecipientRefusal } from '../form/sending';
import { useGiftForm } from '../form/useGiftForm';

declare module '@/navigation/routes' {
  interface RouteParams {
    FORMGIFT: { isFromNotif?: boolean; selectedHistoryGifting?: { msisdn: string; note: string } };
  }
}

const LEAST_DIGITS = 11;

export function FormGift({ navigation, route }: ScreenProps<'FORMGIFT'>) {
  const isFromNotif = route.params?.isFromNotif ?? false;
  const dispatch = useAppDispatch();
  const history = useAppSelector(state => state.gifting.historyGift);
  const { ask } = useScreenCalls();
  const { check, isMisspelt, clearPhone, ...form } = useGiftForm({
    past: route.params?.selectedHistoryGifting,
    checkNumber: checkRecipient,
  });
  const { phone, note } = form;
  useAtOpening(prepareSendForm());

  useEffect(() => void Analytic.onLoadSendGiftScreen(), []);
  useEffect(() => {
    if (isFromNotif) navigation.setOptions({ gestureEnabled: false });
  }, [navigation, isFromNotif]);

  function navigateBack() {
    if (isFromNotif) AppRouteReset({ routes: [{ name: 'DASHBOARD' }, { name: 'NOTIFICATION' }] });
    else navigation.goBack();
  }
  useBackKey(navigateBack);

  function refuse(popup: Parameters<typeof showPopup>[0]) {
    Analytic.onClickSendGiftWrongNumber();
    dispatch(showPopup(popup));
  }

  function submitProcess() {
    if (phone.length < LEAST_DIGITS) return refuse(numberTooShortPopup);
    if (phone === localNumber(store.getState().profile.phone)) return refuse(ownNumberPopup);
    ask(chooseRecipient({ phone, note }), {
      onDone: data =>
        data.isSlvaPrepaidUser ? navigation.push('CREDITTRANSFER', { data }) : navigation.push('PACKAGEGIFT'),
      onFail: failure => ask(showRecipientRefusal(failure, clearPhone)),
    });
  }

  return (
    <GiftFormView
      {...form}
      name="FormGift"
      navbar="gift.navbar.send"
      title="gift.form.titleSendGift"
      numberLabel="gift.form.sendToPhone"
      hint={
        <>
          <Text caption md color={Color.grey100} text="gift.form.inputKelvoNumber1" />
          <Text caption md bold color={Theme.primary()} text="gift.form.inputKelvoNumber2" />
          <Text caption md color={Color.grey100} text="gift.form.inputKelvoNumber3" />
          <Text caption md bold color={Theme.red} text="gift.form.inputKelvoNumber4" />
          <Text caption md color={Color.grey100} text="gift.form.inputKelvoNumber5" />
        </>
      }
      providerIcon={check.data?.provider.icon}
      isError={isMisspelt || check.data?.isRefused === true}
      hidesNote={check.data?.isOfOperator}
      history={history}
      historyTitle="gift.history.sendHistory"
      submitProcess={submitProcess}
      navigateBack={navigateBack}
    />
  );
}
