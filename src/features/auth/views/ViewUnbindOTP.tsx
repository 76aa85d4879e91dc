/*
 * Fills CodePage for confirming the removal of an account by code. The heading names the phone
 * number, and a second button lets the user cancel. The countdown decides what stands below it: a
 * plain text while it runs, a link for a new code once it is over.
 */
import { Button, Color, Pressable, sheet, Text, Theme } from '@/components';
import { phoneText } from '@/utils/phoneNumbers';
import { TIME_IS_UP } from '../code/useCountdown';
import { CodePage, onBlue, type CodeViewProps } from './CodePage';

type Props = CodeViewProps & { number?: string; onPressCancel: () => void };

export function ViewUnbindOTP({ OTP: code = '', time = TIME_IS_UP, number = '', ...handlers }: Props) {
  // Changes two things together: the colour of the countdown and whether the resend link exists at
  // all. Without a `time` the default counts as run out, so the link shows at once.
  const isTimeUp = time === TIME_IS_UP;
  // Put into the translated heading by name, so the text has to use the placeholder `number`.
  const params = { number: phoneText(number) };

  return (
    <CodePage
      title="ubindAccount.unbindOtp.navbar"
      heading={<Text html md center style={onBlue} text="ubindAccount.unbindOtp.title" params={params} />}
      code={code}
      time={time}
      timeColor={isTimeUp ? Color.sunnyYellow50 : Theme.light}
      onChangeText={handlers.onChangeText}
      navigateBack={handlers.navigateBack}
      buttonTitle="ubindAccount.button.removeAccount"
      onPressButton={handlers.onPressButton}
      secondButton={
        <Button white transparent title="ubindAccount.button.cancelAccount" onPress={() => handlers.onPressCancel()} />
      }
    >
      {isTimeUp ? (
        <Pressable onPress={() => handlers.onPressResend(true)} style={styles.link}>
          <Text bold underline color={Theme.light} text="ubindAccount.unbindOtp.otp" />
        </Pressable>
      ) : (
        <Text center style={onBlue} text="ubindAccount.unbindOtp.desc" />
      )}
    </CodePage>
  );
}

const styles = sheet({ link: { alignSelf: 'center' } });
