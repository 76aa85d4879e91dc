/*
 * Fills the page with a notice that offers a retry, pushed down by `top` to clear whatever
 * overlies it.
 */
import { View } from 'react-native';
import { Color, Lost, sheet } from '@/components';

export function LoadFailed({ top = 0, onRetry }: { top?: number; onRetry: () => unknown }) {
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <Lost form="page" onRetry={onRetry} />
    </View>
  );
}

const styles = sheet({ page: { flex: 1, backgroundColor: Color.white } });
