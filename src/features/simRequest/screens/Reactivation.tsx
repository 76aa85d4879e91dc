import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import {
  Button,
  Color,
  FormInputText,
  FormPage,
  Image,
  KeyboardSafeView,
  METRICS,
  moderateScale,
  NavBar,
  sheet,
  Text,
  Theme,
  useScreenCalls,
} from '@/components';
import { StatusPage, StatusText } from '@/features/activation/insight/StatusPage';
import { setUriLiveChat } from '@/features/chat/liveChatActions';
import { inFours } from '@/features/receipts/shownNumbers';
import { AppRouteNavigate, AppRouteReset } from '@/navigation/reference';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setActivationSerialNumber } from '@/store/slices/activation';
import { startAtDashboard } from '../navigation';
import { askToConfirmSerial, reactivate, SERIAL_LENGTH } from '../reactivation/steps';

const FIELD_LENGTH = inFours('0'.repeat(SERIAL_LENGTH)).length;

function goHome() {
  Analytic.onClickActivationProcessCSC();
  startAtDashboard();
}

export function Reactivation({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  const name = useAppSelector(state => state.profile.name);
  // The barcode screen writes it too.
  const serial = useAppSelector(state => state.activation.serialNumber).replace(/\D/g, '');
  const [isAccepted, setIsAccepted] = useState(false);
  const { commit } = useScreenCalls();

  useEffect(() => {
    Analytic.onLoadConfirmAndActivation();
    void dispatch(setUriLiveChat({ code: '3', payload: { page: 'REACTIVATION' } }));
  }, [dispatch]);

  const activate = () =>
    commit(reactivate(serial), {
      onDone(outcome) {
        if (outcome === 'unknown') AppRouteReset({ routes: [{ name: 'REACTIVATIONPROCESS' }] });
        else setIsAccepted(outcome === 'accepted');
      },
    });

  function confirm() {
    Keyboard.dismiss();
    dispatch(askToConfirmSerial(serial, activate));
  }

  if (isAccepted) {
    return (
      <StatusPage
        testID="ReactivationAccepted"
        title="requestSimCard.activation.status.success.title"
        params={{ name }}
        picture="img-success-reactivation"
        actions={[{ title: 'button.backToDashboard', onPress: goHome }]}
      >
        <StatusText text="requestSimCard.activation.status.success.subtitle" />
      </StatusPage>
    );
  }

  return (
    <KeyboardSafeView testID="screen-Reactivation" style={styles.screen}>
      <NavBar
        title="requestSimCard.navbar.reactivation"
        disableLeftNavigation
        buttonRightIcon="kv-close"
        onPressRight={() => navigation.goBack()}
      />
      <FormPage
        buttons={
          <Button
            title="requestSimCard.button.activation"
            disabled={serial.length !== SERIAL_LENGTH}
            onPress={confirm}
          />
        }
      >
        <Text h3 center role="heading" text="requestSimCard.activation.title" style={styles.heading} />
        <Image source="imgSimCardScan" imgWidth={moderateScale(175)} style={styles.picture} />
        <Button
          small
          transparent
          title="requestSimCard.button.scanQRCode"
          onPress={() => AppRouteNavigate('SCANBARCODE')}
          style={styles.scan}
        />
        <FormInputText
          testID="SerialNumberInput"
          label="requestSimCard.activation.labelInput"
          value={inFours(serial)}
          maxLength={FIELD_LENGTH}
          keyboardType="number-pad"
          autoComplete="off"
          containerStyle={styles.field}
          onChangeText={text => dispatch(setActivationSerialNumber(text))}
        />
        <Text caption md color={Color.grey75} text="requestSimCard.activation.noteInput" style={styles.note} />
      </FormPage>
    </KeyboardSafeView>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  screen: { backgroundColor: Theme.light },
  heading: { marginTop: gutter.xs, lineHeight: moderateScale(28) },
  picture: { alignSelf: 'center', marginTop: gutter.m },
  scan: { alignSelf: 'center', marginTop: gutter.s, paddingHorizontal: gutter.m },
  field: { marginTop: gutter.xxl },
  note: { marginTop: gutter.xs },
});
