import { View } from 'react-native';
import { Color, Loaded, sheet } from '@/components';

export function LoadFailed({ top = 0, onRetry }: { top?: number; onRetry: () => unknown }) {
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <Loaded form="page" load={{ isLoading: false, isLost: true, reload: onRetry }} />
    </View>
  );
}

const styles = sheet({ page: { flex: 1, backgroundColor: Color.white } });
