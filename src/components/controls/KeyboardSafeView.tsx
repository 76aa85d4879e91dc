import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native';
import { sheet } from '@/components/theme';
import { isIos } from '@/libraries/platform';
import { useInsets } from './useInsets';

/** A screen's outermost view. Android draws edge to edge, so there too the keyboard no longer shrinks the window. */
export function KeyboardSafeView({ style, ...props }: KeyboardAvoidingViewProps) {
  const { top } = useInsets();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={isIos ? 0 : top}
      style={[styles.fill, style]}
      {...props}
    />
  );
}

const styles = sheet({ fill: { flex: 1 } });
