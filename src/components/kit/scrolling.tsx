import { ActivityIndicator, View } from 'react-native';
import { moderateScale, sheet, Theme } from '@/components/theme';
import { RefreshControl } from '@/libraries/refreshControl';

export interface ScrollingProps {
  refreshing?: boolean;
  /** Give it always or never: a change builds the content anew. */
  onRefresh?: () => unknown;
  /** How far down the indicator starts, under a bar that lies over the content. */
  progressViewOffset?: number;
  onEndReached?: () => unknown;
  loadingMore?: boolean;
}

export const scrollingDefaults = { keyboardShouldPersistTaps: 'handled', scrollEventThrottle: 16 } as const;

export const refreshControlOf = ({ refreshing = false, onRefresh, progressViewOffset }: ScrollingProps) =>
  onRefresh && (
    <RefreshControl
      refreshing={refreshing}
      onRefresh={() => void onRefresh()}
      progressViewOffset={progressViewOffset}
      tintColor={Theme.primary()}
      colors={[Theme.primary()]}
    />
  );

/** `Animated.event` makes an object, not a function, for the native driver; only an animated view takes that. */
export const isNativeEvent = (onScroll: unknown) => typeof onScroll === 'object' && onScroll !== null;

/** Keeps its room while idle: a change of length counts as a new end, and a failed page would be asked for forever. */
export function MoreFooter({ isLoading }: { isLoading?: boolean }) {
  return (
    <View style={styles.footer}>
      {isLoading && <ActivityIndicator testID="loading-more" color={Theme.primary()} />}
    </View>
  );
}

const styles = sheet({
  footer: { minWidth: moderateScale(48), height: moderateScale(48), alignItems: 'center', justifyContent: 'center' },
});
