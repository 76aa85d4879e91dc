import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/organisms/Loading';
import { Color, METRICS, moderateScale, sheet } from '@/components/theme';
import { Button } from './Button';
import { Image } from './Image';
import { Text } from './Text';

/** Lies over a web view until its first page is there. */
export const WebLoading = () => (
  <View style={styles.cover}>
    <Loading style={styles.spinner} />
  </View>
);

/** Stands in for the package's own, which prints error codes in English. */
export function WebFailure({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={[styles.cover, styles.failure]}>
      <Image source="img-popup-technic" imgWidth={moderateScale(200)} />
      <Text h3 center text="popup.title.default" />
      <Button name="WebViewRetry" small title="popup.ctaFailed" onPress={onRetry} style={styles.retry} />
    </View>
  );
}

const styles = sheet({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Color.white },
  spinner: { opacity: 1, backgroundColor: Color.white },
  failure: { alignItems: 'center', justifyContent: 'center', gap: METRICS.gutter.s, padding: METRICS.gutter.m },
  retry: { minWidth: moderateScale(160) },
});
