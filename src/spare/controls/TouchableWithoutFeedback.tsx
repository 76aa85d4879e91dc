import { TouchableWithoutFeedback as NativeTouchable, type TouchableWithoutFeedbackProps } from 'react-native';

export function TouchableWithoutFeedback({ name, ...rest }: TouchableWithoutFeedbackProps & { name?: string }) {
  const id = name || undefined;
  return <NativeTouchable accessibilityRole="button" testID={id} accessibilityLabel={id} {...rest} />;
}
