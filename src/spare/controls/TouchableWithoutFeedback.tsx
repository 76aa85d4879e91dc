/*
 * Gives React Native's touchable a button role, a test id and a spoken label; the caller's
 * remaining props come last and override these.
 */
import { useSpokenName } from '@/components/controls/spokenName';
import { TouchableWithoutFeedback as NativeTouchable, type TouchableWithoutFeedbackProps } from 'react-native';

export function TouchableWithoutFeedback({ name, ...rest }: TouchableWithoutFeedbackProps & { name?: string }) {
  const label = useSpokenName(name);
  return <NativeTouchable accessibilityRole="button" testID={name || undefined} accessibilityLabel={label} {...rest} />;
}
