/*
 * Builds a footer that floats over the end of a screen: a fading backdrop, an optional banner and
 * a white bar with cart, total and action button. `PinnedFooter` takes no room in the layout, so a
 * list behind it needs `useFooterRoom` as free space at its end; both rest on `useClearance` and
 * move together. `FooterBanner` has to come before `CartBar`, which covers the banner's lower end.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Button,
  Color,
  FONTS,
  Image,
  Lost,
  METRICS,
  moderateScale,
  Number,
  Pressable,
  sheet,
  Skeleton,
  Text,
  useInsets,
} from '@/components';
import type { TextKey } from '@/languages/types';

/**
 * Takes the larger of the bottom inset and `EDGE`: with `EDGE` at 12, an inset of 34 gives 34 and
 * an inset of 0 gives 12.
 */
const useClearance = () => Math.max(useInsets().bottom, EDGE);

/** What a list leaves free at its end to scroll clear of a footer with its banner. */
export const useFooterRoom = () => useClearance() + moderateScale(138);

/**
 * `paddingBottom` overrides the all-round `padding` of the style on that side. The gradient is the
 * first child, so it lies behind the rest.
 */
export function PinnedFooter({ children }: { children: ReactNode }) {
  const paddingBottom = useClearance();
  return (
    <View style={[styles.footer, { paddingBottom }]}>
      <LinearGradient
        colors={['rgba(240, 242, 249, 0)', Color.grey15]}
        locations={[0, 0.5]}
        style={[StyleSheet.absoluteFill, styles.fade]}
      />
      {children}
    </View>
  );
}

/** Its lower end lies under the bar. */
export const FooterBanner = ({ children }: { children: ReactNode }) => <View style={styles.banner}>{children}</View>;

/**
 * An undefined count hides the badge, while 0 is shown. `minWidth` lets the circle grow sideways
 * for longer numbers, and half the height as radius keeps its ends round.
 */
export function CartBadge({ count, size, badgeSize }: { count?: number; size: number; badgeSize: number }) {
  const badge = moderateScale(badgeSize);
  return (
    <View>
      <Image contentIcon source="kv-cart" style={{ width: moderateScale(size), height: moderateScale(size) }} />
      {count !== undefined && (
        <View style={[styles.badge, { minWidth: badge, height: badge, borderRadius: badge / 2 }]}>
          <Text translate={false} bold testID="CartCount" color={Color.white} style={styles.count}>
            {String(count)}
          </Text>
        </View>
      )}
    </View>
  );
}

interface BarProps {
  /** Left out while it is not known. */
  total?: number;
  /** For a total that could not be loaded. */
  onRetry?: () => unknown;
  /** Left out, the cart has no badge. */
  count?: number;
  caption?: string;
  buttonName: string;
  buttonTitle: TextKey;
  isDisabled?: boolean;
  onPress?: () => unknown;
  onPressCart?: () => unknown;
}

/**
 * A known total is shown, 0 included. An undefined one gives a retry control if `onRetry` is
 * passed and a placeholder if not. The button does not look at the total, so a caller that wants
 * it blocked meanwhile must set `isDisabled`.
 */
export function CartBar({
  total,
  onRetry,
  count,
  caption,
  buttonName,
  buttonTitle,
  isDisabled,
  onPress,
  onPressCart,
}: BarProps) {
  return (
    <View style={footerStyles.bar}>
      <Pressable testID="FooterCart" hitSlop={0} onPress={() => onPressCart?.()} style={footerStyles.summary}>
        <View style={footerStyles.words}>
          <Text caption md bold color={Color.grey75} text="roduz.addon.total" />
          {total !== undefined && <Number currency bold value={total} textProps={{ testID: 'FooterTotal' }} />}
          {total === undefined &&
            (onRetry ? <Lost form="figure" onRetry={onRetry} /> : <Skeleton width={84} height={20} />)}
          <Text translate={false} caption sm numberOfLines={1} color={Color.grey75}>
            {caption}
          </Text>
        </View>
        <CartBadge count={count} size={32} badgeSize={17} />
      </Pressable>
      <Button
        name={buttonName}
        title={buttonTitle}
        disabled={isDisabled}
        onPress={() => onPress?.()}
        style={styles.button}
        textStyle={styles.buttonText}
      />
    </View>
  );
}

const EDGE = moderateScale(12);
/**
 * Shared by the bar's corners and the banner's overlap. If the overlap were smaller than the
 * corners, the backdrop would show through between bar and banner.
 */
const RADIUS = moderateScale(16);

export const footerStyles = sheet({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(14),
    paddingLeft: moderateScale(14),
    paddingRight: moderateScale(10),
    borderRadius: RADIUS,
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(5),
  },
  summary: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: moderateScale(72) },
  words: { flex: 1, gap: 1 },
});

/**
 * `box-none` lets touches on the footer's blank parts reach the list behind, and the fade takes
 * none itself. The banner is pulled under the bar by `RADIUS` and padded by the same amount, so
 * its content stays visible.
 */
const styles = sheet({
  footer: { position: 'absolute', right: 0, bottom: 0, left: 0, padding: EDGE, pointerEvents: 'box-none' },
  fade: { pointerEvents: 'none' },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.gutter.xs,
    marginBottom: -RADIUS,
    paddingTop: METRICS.gutter.xs,
    paddingBottom: METRICS.gutter.xs + RADIUS,
    paddingHorizontal: moderateScale(14),
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    backgroundColor: Color.skyBlue25,
  },
  badge: {
    position: 'absolute',
    top: -moderateScale(4),
    right: -moderateScale(5),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 3,
    backgroundColor: Color.lightRed,
  },
  count: { fontSize: FONTS.size.XXXXS },
  button: { minWidth: moderateScale(104), height: moderateScale(48), paddingHorizontal: moderateScale(14) },
  buttonText: { fontSize: FONTS.size.S },
});
