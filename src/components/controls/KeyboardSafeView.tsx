import { KeyboardAvoidingView, View, type ViewProps } from 'react-native';
import { sheet } from '@/components/theme';
import { useInsets, useWindowInsets } from './useInsets';

/** A screen's outermost view. Android draws edge to edge, so there too the keyboard no longer shrinks the window. */
export function KeyboardSafeView({ style, ...props }: ViewProps) {
  const begin = useWindowInsets().top - useInsets().top;
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={begin} style={styles.fill}>
      <View {...props} style={[styles.fill, style]} />
    </KeyboardAvoidingView>
  );
}

const styles = sheet({ fill: { flex: 1 } });
