import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Icon } from '../controls/Icon';
import { Color, FONTS, METRICS, moderateScale, sheet } from '../theme';
import type { GlyphName } from '../theme/glyphs';
import { NavBar } from './NavBar';

/** The height of a detail page's picture, by which its floating bar fades in. */
export const heightThumbnail = moderateScale(250) + METRICS.paddingStatusBar() / 2;

/** Changes once on the way down and once on the way up, however far the page moves between. */
export function useIsPast(scrolled: Animated.Value, limit: number) {
  const [isPast, setPast] = useState(false);
  useEffect(() => {
    const listener = scrolled.addListener(({ value }) => setPast(value > limit));
    return () => scrolled.removeListener(listener);
  }, [scrolled, limit]);
  return isPast;
}

type Opacity = Animated.AnimatedInterpolation<number>;

/** Drawn in white, and over it in black as the bar's ground comes in. */
function Inked({ opacity, children }: { opacity: Opacity; children: (color: string) => ReactNode }) {
  return (
    <View style={styles.inked}>
      {children(Color.white)}
      <Animated.View aria-hidden style={[StyleSheet.absoluteFill, { opacity }]}>
        {children(Color.black)}
      </Animated.View>
    </View>
  );
}

type Props = {
  scrolled: Animated.Value;
  title?: (color: string) => ReactNode;
  onBack: () => void;
  onShare?: () => void;
};

/** Lies over a page's picture, and turns white as that scrolls away. */
export function FadingBar({ scrolled, title, onBack, onShare }: Props) {
  const end = heightThumbnail / 2;
  const isWhite = useIsPast(scrolled, end / 2);
  const opacity = scrolled.interpolate({ inputRange: [0, end], outputRange: [0, 1], extrapolate: 'clamp' });
  const glyph = (name: GlyphName) => (
    <Inked opacity={opacity}>{color => <Icon name={name} size={FONTS.size.XXL} color={color} />}</Inked>
  );
  return (
    <View style={styles.bar}>
      <LinearGradient colors={[Color.darkTransparent50, Color.darkTransparent]} style={styles.shade} />
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, { opacity }]} />
      <NavBar
        color={isWhite ? Color.black : Color.white}
        customTitle={title ? <Inked opacity={opacity}>{title}</Inked> : <View />}
        customIconLeft={glyph('kv-back')}
        customIconRight={onShare && glyph('kv-share-bold')}
        onPressLeft={onBack}
        onPressRight={onShare}
      />
    </View>
  );
}

const styles = sheet({
  bar: { position: 'absolute', top: 0, right: 0, left: 0 },
  inked: { maxWidth: '100%' },
  shade: { ...StyleSheet.absoluteFill, bottom: -moderateScale(40), pointerEvents: 'none' },
  ground: { backgroundColor: Color.white, ...METRICS.dynamicShadow(2) },
});
