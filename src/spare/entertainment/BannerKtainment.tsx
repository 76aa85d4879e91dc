/*
 * Pins a cropped, full-width picture to the top of its parent, with animated styles for the box
 * and the picture. Both styles come after the fixed ones and can override them.
 */
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { Image, METRICS, moderateScale, sheet, type PictureSource } from '@/components';

type AnimatedStyle = Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
type Props = { bannerImage?: PictureSource; style?: AnimatedStyle; imageStyle?: AnimatedStyle };

/** A picture pinned to the top of a page. */
export function BannerKtainment({ bannerImage, style, imageStyle }: Props) {
  // Pictures given by name, as a string, are turned away along with missing ones.
  if (!bannerImage || typeof bannerImage === 'string') return null;
  return (
    <Animated.View style={[styles.box, style]}>
      <Image animated source={bannerImage} resizeMode="cover" style={[styles.picture, imageStyle]} />
    </Animated.View>
  );
}

/**
 * One height for box and picture, so the picture fills the box until imageStyle changes it.
 */
const height = moderateScale(220);

const styles = sheet({
  box: { position: 'absolute', top: 0, left: 0, right: 0, height, overflow: 'hidden' },
  picture: { width: METRICS.window.width, height },
});
