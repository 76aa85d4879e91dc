/*
 * Draws the moving parts of the detail sheet: a dimmed backdrop, a panel with handle and scrolling
 * body, an optional summary strip, the header, a badge that leads back to the top, and the footer.
 * Positions follow two animated values from `motion.track`: `top`, the panel's distance from full
 * screen, and `scrollY`, how far the body has scrolled. Thresholds on them start short transitions
 * for the handle, the strip and the badge. The footer's measured height is kept as state, because
 * the body's padding, the badge's place and the footer's own travel depend on it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import {
  Color,
  Image,
  METRICS,
  moderateScale,
  Pressable,
  ScrollView,
  sheet,
  useNavBarSize,
  useTransition,
} from '@/components';
import { transformText } from '@/languages/languageHelper';
import { unfocusable, useSheetPointer } from '@/libraries';
import { useLanguage } from '@/store/hooks';
import { DETAIL_HEIGHT, SUMMARY_HEIGHT } from '../views/CardTelco';
import { between, GLIDE_TIME, useIsPast, type SheetMotion } from './useSheetMotion';

type Props = {
  motion: SheetMotion;
  /**
   * Rendered inside the panel and after the body, so it moves with the panel and paints over the
   * content.
   */
  header: ReactNode;
  /** A package's. The body then makes room for the header; without it the header floats over the body. */
  summaryCard?: ReactNode;
  footer: ReactNode;
  children: ReactNode;
};

const { gutter } = METRICS;
const HANDLE_HEIGHT = moderateScale(24);
const BADGE_HEIGHT = moderateScale(40);
/**
 * Extra padding under the content, so that its end can be scrolled clear of the badge: the badge's
 * own height plus the gap between badge and footer.
 */
const BADGE_ROOM = gutter.m + BADGE_HEIGHT;

const shifted = (translateY: Animated.Value | Animated.AnimatedInterpolation<number>) => ({
  transform: [{ translateY }],
});

/** Only transforms and opacities move, so no frame of a drag lays anything out. */
export function SheetFrame({ motion, header, summaryCard, footer, children }: Props) {
  const { track, body, drag, height, partTop, isFullScreen, isDraggable, onWheel, expand, scrollToTop } = motion;
  const { top, scrollY, onScroll } = track;
  const lang = useLanguage();
  const headerHeight = useNavBarSize().height;
  const panel = useRef<View>(null);
  const [footerHeight, setFooterHeight] = useState(0);
  const hasHandle = useIsPast(top, headerHeight + 1, true);
  // Flips once the body has scrolled by `DETAIL_HEIGHT`, which brings in the summary strip and the
  // badge together.
  const isFarDown = useIsPast(scrollY, DETAIL_HEIGHT, false);
  // With the native driver this value may feed opacities and transforms, but not layout properties
  // such as a height or a margin.
  const handle = useTransition(hasHandle, { duration: GLIDE_TIME, useNativeDriver: true });
  const sticky = useTransition(isFarDown, { duration: GLIDE_TIME / 2, useNativeDriver: true });
  useSheetPointer(panel, { enabled: isDraggable, onWheel });

  // With a summary card the page box begins below the header; without one it begins at the panel's
  // upper edge.
  const headerRoom = summaryCard ? headerHeight : 0;
  // Adds two shifts. The first pushes the page down to make room for the handle. The second takes
  // back `headerRoom` while the header is away: with a header of 80 and a summary card the page
  // has `top: 80`, is lifted by 0 at full screen, and by the full 80 once `top` is 60, so no gap
  // is left where the header would be.
  const bodyShift = Animated.add<number>(
    between(handle, [0, 1], [0, HANDLE_HEIGHT]),
    between(top, [0, 0.75 * headerHeight], [0, -headerRoom]),
  );
  // Makes the footer leave together with the panel. With a height of 800, a footer of 70 and a
  // handle of 24 the travel is 94: at `top` 706 the shift is 0 and the handle sits just above the
  // footer, and at 800 the footer has gone down by 94 and is out of sight.
  const footerTravel = footerHeight + HANDLE_HEIGHT;

  // The body scrolls only at full screen, so while the sheet is part open a vertical drag on it
  // can move the panel. On the web `pan-x` leaves horizontal panning to the browser and vertical
  // movement to the gesture. The badge stays mounted while faded out, so it must also be hidden
  // from screen readers, focus and touches until it shows. The footer is a sibling of the panel,
  // not a child: it paints over it, doesn't move with `top` by itself, and `drag` is not attached
  // to it.
  return (
    <>
      <Animated.View style={[styles.backdrop, { opacity: between(top, [partTop, height], [0.6, 0]) }]} />
      <GestureDetector gesture={drag} touchAction="pan-x">
        <Animated.View ref={panel} collapsable={false} testID="ProductSheet" style={[styles.panel, shifted(top)]}>
          <View style={styles.ground} />
          <Animated.View style={[styles.handle, { opacity: handle }]}>
            <Pressable
              testID="ProductSheetHandle"
              accessibilityLabel={transformText('button.seeDetail', lang)}
              disabled={!isDraggable}
              onPress={expand}
              style={styles.grip}
            >
              <View style={styles.bar} />
            </Pressable>
          </Animated.View>
          <Animated.View style={[StyleSheet.absoluteFill, styles.page, { top: headerRoom }, shifted(bodyShift)]}>
            <ScrollView
              ref={body}
              testID="ProductSheetBody"
              bounces={false}
              overScrollMode="never"
              showsVerticalScrollIndicator={false}
              scrollEnabled={isFullScreen}
              onScroll={onScroll}
              contentContainerStyle={{ paddingBottom: footerHeight + BADGE_ROOM }}
            >
              {children}
            </ScrollView>
          </Animated.View>
          {isFullScreen && summaryCard && (
            <Animated.View
              aria-hidden
              testID="ProductSheetSummary"
              style={[
                styles.summary,
                { opacity: sticky },
                shifted(between(sticky, [0, 1], [SUMMARY_HEIGHT, headerHeight])),
              ]}
            >
              {summaryCard}
              <LinearGradient colors={[Color.transparentGrey20, 'rgba(106, 116, 129, 0)']} style={styles.shade} />
            </Animated.View>
          )}
          {header}
          {isFullScreen && (
            <Animated.View
              aria-hidden={!isFarDown}
              testID="ProductSheetBadge"
              {...(!isFarDown && unfocusable)}
              style={[
                styles.badgePlace,
                !isFarDown && styles.untouchable,
                { bottom: footerHeight + gutter.m, opacity: sticky },
              ]}
            >
              <Pressable
                name="ToTopBtn"
                spoken="spoken.toTop"
                onPress={scrollToTop}
                style={({ pressed }) => [styles.badge, pressed && styles.pressed]}
              >
                <Image contentIcon source="kv-to-top-arrow" style={styles.arrow} />
              </Pressable>
            </Animated.View>
          )}
        </Animated.View>
      </GestureDetector>
      <Animated.View
        testID="ProductSheetFooter"
        onLayout={event => setFooterHeight(event.nativeEvent.layout.height)}
        style={[styles.footer, shifted(between(top, [height - footerTravel, height], [0, footerTravel]))]}
      >
        {footer}
      </Animated.View>
    </>
  );
}

const across = { position: 'absolute', left: 0, right: 0 } as const;

/**
 * `backdrop` and `summary` ignore touches, so presses there reach what lies behind them.
 * `untouchable` does the same for the badge while it is faded out.
 */
const styles = sheet({
  // It reaches up under the status bar, which the sheet itself leaves free on Android.
  backdrop: { ...across, top: -METRICS.window.height, bottom: 0, backgroundColor: 'black', pointerEvents: 'none' },
  panel: { flex: 1, overflow: 'hidden' },
  ground: {
    ...StyleSheet.absoluteFill,
    borderTopLeftRadius: gutter.xs,
    borderTopRightRadius: gutter.xs,
    backgroundColor: Color.white,
  },
  handle: { height: HANDLE_HEIGHT },
  grip: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  bar: { width: moderateScale(64), height: gutter.xxxs, borderRadius: gutter.xxxs, backgroundColor: Color.grey50 },
  page: { backgroundColor: Color.grey15 },
  summary: { ...across, top: 0, borderTopWidth: 1, borderTopColor: Color.grey25, pointerEvents: 'none' },
  shade: { height: gutter.xxs },
  badgePlace: { position: 'absolute', alignSelf: 'center' },
  untouchable: { pointerEvents: 'none' },
  badge: {
    width: moderateScale(30),
    height: BADGE_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(32),
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(5),
  },
  pressed: { opacity: 0.5 },
  arrow: { width: gutter.m, height: gutter.m },
  footer: { ...across, bottom: 0, backgroundColor: Color.white, boxShadow: `0 -2px 8px ${Color.transparentGrey20}` },
});
