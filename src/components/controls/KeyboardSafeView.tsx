import { KeyboardAvoidingView, View, type ViewProps } from 'react-native';
import { sheet } from '@/components/theme';
import { isIos } from '@/libraries/platform';
import { useInsets } from './useInsets';

type Props = ViewProps & {
  /** For a view that starts at the window's top on Android too: the root, or a modal's. */
  fillsWindow?: boolean;
};

/** A screen's outermost view. Android draws edge to edge, so there too the keyboard no longer shrinks the window. */
export function KeyboardSafeView({ fillsWindow, style, ...props }: Props) {
  const { top } = useInsets();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={isIos || fillsWindow ? 0 : top}
      style={styles.fill}
    >
      <View {...props} style={[styles.fill, style]} />
    </KeyboardAvoidingView>
  );
}

const styles = sheet({ fill: { flex: 1 } });
