/*
 * Draws a pressable banner with two lines of text over a picture, and calls onPress without
 * arguments.
 */
import { StyleSheet, View } from 'react-native';
import { isAndroid } from '@/libraries';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';

export function BannerFeedback({ onPress }: { onPress?: () => unknown }) {
  return (
    <Pressable testID="BannerFeedback" onPress={() => onPress?.()} style={styles.banner}>
      <Image source="img-banner-feedback" resizeMode="cover" style={styles.picture} />
      <View style={styles.words}>
        <Text lg bold color={Color.white} text="banner.title" />
        <Text caption md color={Color.white} text="banner.desc" />
      </View>
    </Pressable>
  );
}

/**
 * The picture fills the banner and comes before the words, so they are drawn on top of it. The
 * ratio is 3 to 1: a width of 330 gives a height of 110, which on Android is also capped.
 */
const styles = sheet({
  banner: {
    aspectRatio: 345 / 115,
    maxHeight: isAndroid ? moderateScale(115) : undefined,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: moderateScale(16),
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  words: { width: '62%', gap: METRICS.gutter.xxxs, paddingHorizontal: METRICS.gutter.s },
});
