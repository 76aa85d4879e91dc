import { View } from 'react-native';
import { Image, imageScreenWidth, METRICS, sheet, width, type PictureSource } from '@/components';
import { INDICATOR_ROOM } from '../welcome/measures';

export function OnboardingImage({ source, headerHeight }: { source: PictureSource; headerHeight: number }) {
  return (
    <View style={[styles.page, { paddingTop: headerHeight + METRICS.gutter.xs }]}>
      <Image source={source} resizeMode="contain" transition={200} style={styles.picture} />
    </View>
  );
}

const largest = imageScreenWidth();

const styles = sheet({
  page: { width, height: '100%', alignItems: 'center', justifyContent: 'center', paddingBottom: INDICATOR_ROOM },
  picture: { flex: 1, width: largest.width, maxHeight: largest.height },
});
