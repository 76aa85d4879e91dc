import { View } from 'react-native';
import { Color, Loaded, sheet } from '@/components';

type Props = { isLost?: boolean; top?: number; onRetry: () => unknown };

/** In the place of a list that could not be had, or that has nothing on it. */
export function NothingListed({ isLost = false, top = 0, onRetry }: Props) {
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <Loaded form="page" load={{ isLoading: false, isLost, isEmpty: true, reload: onRetry }} />
    </View>
  );
}

const styles = sheet({ page: { flex: 1, backgroundColor: Color.grey15 } });
