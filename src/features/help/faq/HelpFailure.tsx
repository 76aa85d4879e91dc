import { View } from 'react-native';
import { Button, Image, METRICS, moderateScale, sheet, Text } from '@/components';

/** For a part of a help page that could not be loaded. */
export function HelpFailure({ onRetry }: { onRetry: () => unknown }) {
  return (
    <View style={styles.notice}>
      <Image source="img-popup-technic" resizeMode="contain" style={styles.picture} />
      <Text bold center text="popup.title.default" />
      <Button
        small
        transparent
        name="HelpRetry"
        title="button.tryAgain"
        onPress={() => onRetry()}
        style={styles.retry}
      />
    </View>
  );
}

const styles = sheet({
  notice: { alignItems: 'center', gap: METRICS.gutter.s, paddingVertical: METRICS.gutter.m },
  picture: { width: moderateScale(160), height: moderateScale(130) },
  retry: { paddingHorizontal: METRICS.gutter.m },
});
