/*
 * Fills CodePage for the verification step, with a heading for either email or phone and a line
 * below the countdown for asking for a new code. Input and navigation go straight through to the
 * caller's handlers; the only decision made here is when the resend link works.
 */
import { View } from 'react-native';
import { Color, Pressable, sheet, Text, Theme } from '@/components';
import { TIME_IS_UP } from '../code/useCountdown';
import { CodePage, onBlue, type CodeViewProps } from './CodePage';

type Props = CodeViewProps & {
  isEmail?: boolean;
  /** Allows a new code while the countdown still runs. */
  canNewRequest?: boolean;
};

export function OTP({ OTP: code = '', time = TIME_IS_UP, isEmail, canNewRequest, ...handlers }: Props) {
  // The countdown text is compared with its final value, so `time` must use the very format of
  // TIME_IS_UP. A missing `time` defaults to that value and therefore allows a resend at once.
  const canResend = time === TIME_IS_UP || canNewRequest;

  return (
    <CodePage
      title="navbar.verification"
      heading={<Text md center style={onBlue} text={isEmail ? 'auth.OTP.descEmail' : 'auth.OTP.desc'} />}
      code={code}
      time={time}
      onChangeText={handlers.onChangeText}
      navigateBack={handlers.navigateBack}
      buttonTitle="button.next"
      onPressButton={handlers.onPressButton}
    >
      <View style={styles.resend}>
        <Text style={onBlue} text="auth.OTP.notReceive" />
        <Pressable disabled={!canResend} onPress={() => handlers.onPressResend(true)}>
          <Text bold underline color={canResend ? Theme.light : Color.transparent50} text="auth.OTP.sendAgain" />
        </Pressable>
      </View>
    </CodePage>
  );
}

const styles = sheet({ resend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' } });
