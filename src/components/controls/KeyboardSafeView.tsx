import { KeyboardAvoidingView, View, type ViewProps } from 'react-native';
import { sheet } from '@/components/theme';
import { isIos } from '@/libraries/platform';
import { useInsets } from './useInsets';

/** A screen's outermost view. Android draws edge to edge, so there too the keyboard no longer shrinks the window. */
export function KeyboardSafeView({ style, ...props }: ViewProps) {
  const { top } = useInsets();
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={isIos ? 0 : top} style={styles.fill}>
      <View {...props} style={[styles.fill, style]} />
    </KeyboardAvoidingView>
  );
}

const styles = sheet({ fill: { flex: 1 } });
