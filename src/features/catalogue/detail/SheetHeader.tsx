/*
 * Draws the bar at the top of the sheet, which fades and slides in as the panel nears full screen.
 * A package gets a white bar with a fixed title, while goods get a see-through bar whose white
 * ground, border and title appear as the body scrolls. Both movements are read from the animated
 * values in `motion.track`, so the header keeps no state of its own.
 */
import { Animated, StyleSheet, View } from 'react-native';
import {
  Color,
  FONTS,
  Icon,
  moderateScale,
  NavBar,
  sheet,
  StatusBarInk,
  Text,
  useNavBarSize,
  width,
  type GlyphName,
} from '@/components';
import { unfocusable } from '@/libraries';
import { between, type SheetMotion } from './useSheetMotion';

type Props = {
  motion: SheetMotion;
  /** With it the bar floats over the square pictures of goods, and turns white as they scroll away. */
  goodsTitle?: string;
  onBack: () => unknown;
  /**
   * When it is left out, the goods bar gets no share glyph either.
   */
  onShare?: () => unknown;
};

/** Stays readable on a picture of any colour. */
function GlyphOnDisc({ name }: { name: GlyphName }) {
  return (
    <View style={styles.disc}>
      <Icon name={name} size={FONTS.size.XXL} />
    </View>
  );
}

/**
 * The kind of bar depends on `goodsTitle` being undefined, so goods with an empty title still get
 * the floating bar.
 */
export function SheetHeader({ motion, goodsTitle, onBack, onShare }: Props) {
  const { height } = useNavBarSize();
  const { isFullScreen, partTop } = motion;
  const { top, scrollY } = motion.track;
  // The slide takes place in the last stretch only: with a bar of 80 it is 80 above its place at
  // `top` 40, where the panel clips it, and in place at 0. `Math.max` keeps the opacity's range
  // from collapsing when a sheet that starts full has a `partTop` of 0.
  const slide = {
    opacity: between(top, [0, Math.max(partTop, height)], [1, 0]),
    transform: [{ translateY: between(top, [0, height / 2], [0, -height]) }],
  };
  // Scroll offset at which the lower edge of a square picture meets the lower edge of the bar.
  // With a width of 390 and a bar of 80 that is 310: the white ground fades in from 230 to 310,
  // the border within the last unit, and the title from 310 to 390.
  const pictureEnd = width - height;

  // The header stays mounted while the sheet is part open, so it is taken out of reach of screen
  // readers and focus until full screen.
  return (
    <Animated.View
      testID="ProductSheetHeader"
      aria-hidden={!isFullScreen}
      {...(!isFullScreen && unfocusable)}
      style={[styles.header, slide]}
    >
      {goodsTitle === undefined ? (
        <NavBar
          title="navbar.packageDetail"
          buttonRightIcon="kv-share-bold"
          onPressLeft={onBack}
          onPressRight={onShare}
          style={styles.white}
        />
      ) : (
        <>
          <Animated.View
            style={[
              StyleSheet.absoluteFill,
              styles.white,
              { opacity: between(scrollY, [pictureEnd - height, pictureEnd], [0, 1]) },
            ]}
          />
          <Animated.View style={[styles.border, { opacity: between(scrollY, [pictureEnd - 1, pictureEnd], [0, 1]) }]} />
          <NavBar
            onPressLeft={onBack}
            onPressRight={onShare}
            customIconLeft={<GlyphOnDisc name="kv-back" />}
            buttonRightIcon="kv-share-bold"
            customIconRight={onShare && <GlyphOnDisc name="kv-share-bold" />}
            customTitle={
              isFullScreen && (
                <Text
                  animated
                  translate={false}
                  md
                  bold
                  numberOfLines={1}
                  testID="ProductSheetTitle"
                  style={{ opacity: between(scrollY, [pictureEnd, width], [0, 1]) }}
                >
                  {goodsTitle}
                </Text>
              )
            }
          />
        </>
      )}
      {/* Until the bar has slid in, the status bar lies on the dimmed page. */}
      {!isFullScreen && <StatusBarInk color={Color.white} />}
    </Animated.View>
  );
}

const DISC = moderateScale(36);

const styles = sheet({
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  white: { backgroundColor: Color.white },
  border: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 1, backgroundColor: Color.grey25 },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: Color.transparent75,
  },
});
