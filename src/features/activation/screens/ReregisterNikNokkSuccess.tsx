import { View } from 'react-native';
import {
  Button,
  FormPage,
  Image,
  METRICS,
  moderateScale,
  sheet,
  StatusBarInk,
  Text,
  Theme,
  useNavBarSize,
  useLinksFromResult,
} from '@/components';
import { StatusText } from '../insight/StatusPage';
import { resetToDashboard } from '../insight/steps';

export function ReregisterNikNokkSuccess() {
  const { height: paddingTop } = useNavBarSize();
  useLinksFromResult(resetToDashboard);
  return (
    <View testID="screen-ReregisterNikNokkSuccess" style={[styles.screen, { paddingTop }]}>
      <StatusBarInk color={Theme.light} />
      <FormPage buttons={<Button white title="button.backToDashboard" onPress={resetToDashboard} />}>
        <Text h2 center role="heading" color={Theme.light} text="reregister.text.successTitle" style={styles.title} />
        <StatusText center text="reregister.text.successSubtitle" />
        <Image source="img-success-activation" resizeMode="contain" style={styles.picture} />
      </FormPage>
    </View>
  );
}

const styles = sheet({
  screen: { flex: 1, backgroundColor: Theme.primary() },
  title: { marginVertical: METRICS.gutter.s },
  picture: { flexGrow: 1, minHeight: moderateScale(200), marginVertical: METRICS.gutter.s },
});
