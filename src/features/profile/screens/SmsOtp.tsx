import { useEffect } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { underCover } from '@/api/underCover';
import {
  Color,
  Image,
  METRICS,
  moderateScale,
  NavBar,
  ScrollView,
  sheet,
  Text,
  Theme,
  ToggleButton,
  useScreenCalls,
} from '@/components';
import { getProfile, postOtpSetting } from '@/features/account/actions';
import { transformText } from '@/languages/languageHelper';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector, useLanguage } from '@/store/hooks';

export function SmsOtp({ navigation }: ScreenProps<'SMSOTP'>) {
  const isOn = useAppSelector(state => Boolean(state.profile.otpSetting));
  const label = transformText('otp.toggleText', useLanguage());
  const { send } = useScreenCalls();

  useEffect(() => Analytic.onLoadSMSOTPScreen(), []);

  function toggle() {
    if (isOn) Analytic.onPressToggleOffSMSOTP();
    else Analytic.onPressToggleOnSMSOTP();
    // The toggle shows what the server holds, also after a lost answer: a payment without the code would be refused.
    const change = postOtpSetting({ body: { otp_setting: isOn ? 0 : 1 } });
    send(dispatch =>
      dispatch<Promise<unknown>>(change).catch(async failure => {
        const { otpSetting } = await dispatch(underCover(getProfile()));
        if (Boolean(otpSetting) === isOn) throw failure;
      }),
    );
  }

  return (
    <View testID="screen-SmsOtp" style={styles.page}>
      <View style={styles.bar}>
        <NavBar white title="navbar.smsOtp" onPressLeft={navigation.goBack} />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <View style={styles.row}>
            <Image contentIcon source="kv-text" style={styles.icon} />
            <Text md bold text="otp.toggleText" style={styles.label} />
            <ToggleButton isActive={isOn} accessibilityLabel={label} onPress={toggle} />
          </View>
          <View style={styles.rule} />
          <Text color={Color.grey75} text="otp.description" style={styles.text} />
        </View>
      </ScrollView>
    </View>
  );
}

const { s } = METRICS.gutter;
const ICON = moderateScale(32);

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.grey15 },
  bar: { backgroundColor: Theme.primary() },
  content: { padding: s },
  card: { gap: s, padding: s, borderRadius: moderateScale(16), backgroundColor: Color.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12) },
  icon: { width: ICON, height: ICON },
  label: { flex: 1 },
  rule: { height: 1, backgroundColor: Color.grey15 },
  text: { lineHeight: moderateScale(21) },
});
