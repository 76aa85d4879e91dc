import { useEffect } from 'react';
import { View } from 'react-native';
import {
  Button,
  Color,
  FONTS,
  FormPage,
  Image,
  METRICS,
  sheet,
  StatusBarInk,
  Text,
  Theme,
  useOneAtATime,
  width,
} from '@/components';
import { useAppDispatch } from '@/store/hooks';
import { Analytic } from '@/analytics/Analytic';
import { leaveAccount } from '../signOut';
import { reportedAccount } from '../unbind/unbinding';

export function UnbindSuccess() {
  const dispatch = useAppDispatch();
  const run = useOneAtATime();

  useEffect(() => void Analytic.onLoadSuccessDeleteAccount(reportedAccount), []);

  const finish = () =>
    run(() => {
      Analytic.onClickSuccessDeleteAccountOK(reportedAccount);
      return dispatch(leaveAccount());
    });

  return (
    <View style={styles.screen}>
      <StatusBarInk color={Theme.dark} />
      <FormPage buttons={<Button title="ubindAccount.button.ok" onPress={finish} />}>
        <View style={styles.message}>
          <Image source="img-unbind-success" imgWidth={0.75 * width} />
          <Text h2 center role="heading" text="ubindAccount.unbindSuccess.title" />
          <Text center color={Color.grey75} text="ubindAccount.unbindSuccess.desc" style={styles.description} />
        </View>
      </FormPage>
    </View>
  );
}

const styles = sheet({
  screen: { flex: 1, backgroundColor: Theme.light },
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: METRICS.gutter.s },
  description: { lineHeight: FONTS.size.XL },
});
