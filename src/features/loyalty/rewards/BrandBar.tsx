/*
 * Draws the bar that floats over a brand page, and the logo that bar and page share. The bar
 * starts without ground or title; as the page scrolls, both fade in, driven by the scrolled value
 * that the page owns and updates. The buttons stay visible throughout.
 */
import { Animated, StyleSheet, View } from 'react-native';
import {
  Color,
  heightThumbnail,
  Icon,
  Image,
  METRICS,
  moderateScale,
  NavBar,
  sheet,
  Skeleton,
  Text,
  type GlyphName,
} from '@/components';
import { brandPicture } from '../pictures';

export function BrandLogo({ logo, side }: { logo?: string; side: number }) {
  // Logo and fallback get the same square, so a brand without a logo does not shift the layout.
  const size = { width: side, height: side };
  if (!logo) return <Image contentIcon source="kv-brand-logo-empty" style={size} />;
  return <Image source={{ uri: brandPicture(logo) }} resizeMode="contain" style={size} />;
}

/**
 * The white disc keeps the glyph readable over the banner while the bar's own ground is still
 * transparent.
 */
function Disc({ glyph }: { glyph: GlyphName }) {
  return (
    <View style={styles.disc}>
      <Icon name={glyph} size={moderateScale(20)} color={Color.grey100} />
    </View>
  );
}

type Props = {
  scrolled: Animated.Value;
  brand?: { name: string; logo: string };
  isLoading: boolean;
  onBack: () => void;
  onShare?: () => void;
};

export function BrandBar({ scrolled, brand, isLoading, onBack, onShare }: Props) {
  // Maps the scroll offset to an opacity. Leaving the scaling aside, the title runs from 120 to
  // 180: offset 150 gives 0.5, and clamp holds 0 before the range and 1 after it.
  const fadingIn = (from: number, to: number) => ({
    opacity: scrolled.interpolate({ inputRange: [from, to], outputRange: [0, 1], extrapolate: 'clamp' }),
  });
  // An input range must not descend, so heightThumbnail has to be at least the scaled 100 and 120
  // together.
  const ground = fadingIn(moderateScale(100), heightThumbnail - moderateScale(120));

  const title = (
    <Animated.View testID="BrandBarTitle" style={[styles.title, fadingIn(moderateScale(120), moderateScale(180))]}>
      {isLoading ? <Skeleton width={LOGO} height={LOGO} /> : <BrandLogo logo={brand?.logo} side={LOGO} />}
      {isLoading ? (
        <Skeleton width={moderateScale(80)} height={moderateScale(20)} />
      ) : (
        <Text translate={false} md bold numberOfLines={1} style={styles.name}>
          {brand?.name}
        </Text>
      )}
    </Animated.View>
  );

  // The ground is a separate layer behind the NavBar, so its fading leaves the buttons alone.
  // Without onShare neither the share disc nor its press handler is passed.
  return (
    <View style={styles.bar}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, ground]} />
      <NavBar
        customTitle={title}
        customIconLeft={<Disc glyph="kv-back" />}
        buttonRightIcon="kv-share-bold"
        customIconRight={onShare && <Disc glyph="kv-share-bold" />}
        onPressLeft={onBack}
        onPressRight={onShare}
      />
    </View>
  );
}

/**
 * These constants and the styles stand below the components that use them. That works because they
 * are read on rendering, after the module has run, and not while it loads.
 */
const LOGO = moderateScale(24);
const DISC = moderateScale(32);

const styles = sheet({
  bar: { position: 'absolute', top: 0, right: 0, left: 0 },
  ground: { backgroundColor: Color.white, ...METRICS.dynamicShadow(2) },
  title: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.xs, maxWidth: '100%' },
  name: { flexShrink: 1 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    backgroundColor: Color.white,
  },
});
