import { View } from 'react-native';
import { Button, METRICS, moderateScale, sheet, Text, Theme, TouchableOpacity, useInsets } from '@/components';
import { transformText } from '@/languages/languageHelper';
import type { OnboardingItem } from '@/store/slices/onboarding';
import { BUTTON_HEIGHT, COLUMN_WIDTH, isShortScreen } from '../welcome/measures';
import { OnboardingContentButton } from './OnboardingContentButton';
import { OnboardingFooter, type FooterProps } from './OnboardingFooter';

type Props = FooterProps & {
  /** Until the server's labels are there, the app's own stand in. */
  labels?: OnboardingItem['button'];
  isShowGuestMode: boolean;
  onPressLogin: () => unknown;
  onPressGuest: () => unknown;
  onPressCreateBundle: () => unknown;
  onPressExchangeCode: () => unknown;
};

export function OnboardingContent({ labels, language, ...props }: Props) {
  const insets = useInsets();

  return (
    <View style={[styles.block, { paddingBottom: Math.max(insets.bottom, EDGE) }]}>
      <View style={styles.ways}>
        <OnboardingContentButton
          actionButtonNewUser={labels?.userNew[language] ?? transformText('welcome.button.buy', language)}
          actionButtonExchangeCode={labels?.exchangeCode[language] ?? ''}
          onPressCreateBundle={props.onPressCreateBundle}
          onPressExchangeCode={props.onPressExchangeCode}
        />
        <View style={styles.separator}>
          <View style={styles.line} />
          <Text sm color={Theme.grey(75)} text="guestMode.text.or" />
          <View style={styles.line} />
        </View>
        <Button
          transparent
          translate={false}
          title={labels?.userReturn[language] || transformText('welcome.button.login', language)}
          onPress={props.onPressLogin}
          style={styles.button}
        />
        <View style={styles.guest}>
          {props.isShowGuestMode && (
            <TouchableOpacity onPress={props.onPressGuest}>
              <Text sm bold underline text="guestMode.button.try" />
            </TouchableOpacity>
          )}
        </View>
      </View>
      <OnboardingFooter
        language={language}
        applicationName={props.applicationName}
        onPressFooter={props.onPressFooter}
      />
    </View>
  );
}

const EDGE = isShortScreen ? moderateScale(12) : METRICS.gutter.s;

const styles = sheet({
  block: { flexGrow: 1, alignSelf: 'center', width: COLUMN_WIDTH, paddingVertical: EDGE },
  ways: { flexGrow: 1, justifyContent: 'center' },
  separator: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    height: moderateScale(isShortScreen ? 28 : 40),
  },
  line: { flex: 1, height: 1, backgroundColor: Theme.grey(25) },
  button: { height: BUTTON_HEIGHT },
  // Keeps its room while the switches are on their way.
  guest: { height: moderateScale(isShortScreen ? 46 : 54), alignItems: 'center', justifyContent: 'center' },
});
