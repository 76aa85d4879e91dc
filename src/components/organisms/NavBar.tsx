/*
 * Draws the bar at the top of a page, either in the standard form or as a coin bar with a counter.
 * Both forms take their height and top padding from one hook, tell `StatusBarInk` which colour
 * they write in, and wrap their navigation handlers with `useWhileInFront`, so that a second tap
 * while the page slides out does nothing. In the standard form a single ink colour runs through
 * the title, the default icons and the avatar's fallback.
 */
import type { ReactNode } from 'react';
import { Animated, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, wordOfGlyph, type Glyph } from '@/components/controls/Icon';
import { Image, type ContentIconSource, type PictureSource } from '@/components/controls/Image';
import { resolvePicture } from '@/components/controls/pictureSource';
import { Pressable } from '@/components/controls/Pressable';
import { useSpokenName } from '@/components/controls/spokenName';
import { RuntimeText, Text, type TextLook, type Translatable } from '@/components/controls/Text';
import { useInsets } from '@/components/controls/useInsets';
import { useWhileInFront } from '@/components/kit/presence';
import { usePictureFailure } from '@/components/kit/usePictureFailure';
import { Color, FONTS, METRICS, moderateScale, sheet, Theme } from '@/components/theme';
import { isIos } from '@/libraries/platform';
import { isEmpty } from '@/utils/values';
import { StatusBarInk } from './StatusBarInk';

export type NavBarTitle = Translatable<'title'>;

export interface NavBarLook {
  id?: string;
  titleProps?: TextLook;
  customTitle?: ReactNode;
  white?: boolean;
  color?: string;
  style?: StyleProp<ViewStyle>;
  absolute?: boolean;
  /**
   * Without a handler the button is left out, but its slot keeps its width.
   */
  onPressLeft?: (() => void) | null;
  disableLeftNavigation?: boolean;
  buttonLeftIcon?: Glyph;
  customIconLeft?: ReactNode;
  /** The left button shows the user's picture. */
  dashboard?: boolean;
  imgSource?: PictureSource | ContentIconSource;
  /** A large picture, and the title next to it. */
  vodazo?: boolean;
  /**
   * Counts only together with `vodazo`: `imgSource` is then read as a content icon instead of a
   * picture.
   */
  isGuestMode?: boolean;
  onPressRight?: (() => void) | null;
  buttonRightIcon?: Glyph;
  customIconRight?: ReactNode;
  /**
   * Shows only when `onPressRight` is given, since the dot is drawn inside that button's slot.
   */
  isRightRedDot?: boolean;
  bonusName?: string | null;
  onPressReferral?: () => void;
  /**
   * Switches to the coin bar, which reads `onPressLeft`, `kcoin` and `animationKcoin` and ignores
   * the other props.
   */
  isNavBarKcoin?: boolean;
  /**
   * Null and undefined show as "-", while 0 shows as 0.
   */
  kcoin?: number | null;
  /** The opacity of the coin counter. */
  animationKcoin?: number | Animated.Value | Animated.AnimatedInterpolation<number>;
}

export type NavBarProps = NavBarTitle & NavBarLook;

/**
 * Both the bar's height and its side slots are built from this, so the buttons fill the part below
 * the top padding.
 */
const SLOT_HEIGHT = moderateScale(50);

/** The theme knows only some iPhones, the inset all of them. */
export function useNavBarSize() {
  // On iOS the larger of two paddings wins. If the theme says 44, the inset is 59 and scaling
  // changes nothing, that is 35.2 against 47.2, so 47.2 is used. Android takes the inset as it is:
  // 24 gives a padding of 24 and a height of `SLOT_HEIGHT` plus 24.
  const { top } = useInsets();
  const paddingTop = isIos ? Math.max(moderateScale(0.8 * METRICS.paddingStatusBar()), 0.8 * top) : top;
  return { height: SLOT_HEIGHT + paddingTop, paddingTop };
}

/**
 * The two forms are separate components, so each keeps its own fixed order of hooks. Changing
 * `isNavBarKcoin` on a mounted bar swaps one for the other and drops the state inside, such as a
 * noted picture failure.
 */
export function NavBar(props: NavBarProps) {
  return props.isNavBarKcoin ? <KcoinBar {...props} /> : <StandardBar {...props} />;
}

function StandardBar({
  id,
  title,
  translate,
  titleProps,
  customTitle,
  white,
  color,
  style,
  absolute,
  onPressLeft,
  disableLeftNavigation,
  buttonLeftIcon = 'kv-back',
  customIconLeft,
  dashboard,
  imgSource = '',
  vodazo,
  isGuestMode,
  onPressRight,
  buttonRightIcon = 'kv-close',
  customIconRight,
  isRightRedDot,
  bonusName,
  onPressReferral,
}: NavBarProps) {
  const size = useNavBarSize();
  const whileInFront = useWhileInFront();
  const titleLabel = useSpokenName(id);
  // `white` beats `color`, and an empty `color` falls back to the dark ink as a missing one does.
  // The status bar gets the same value, so its signs stay legible with the title.
  const ink = white ? Theme.light : color || Theme.dark;

  // The left slot is always there, and an empty right one stands in when that side has nothing, so
  // a centred title is not pushed sideways. A `customIconRight` without a handler is placed bare,
  // outside any slot. `style` comes last and can override the size. `titleProps` is spread after
  // the defaults, so it can change the ink and the line count.
  return (
    <View style={[styles.bar, size, absolute && styles.floating, style]}>
      <StatusBarInk color={ink} />
      <View style={styles.slot}>
        {onPressLeft && !disableLeftNavigation && (
          <Pressable
            name={dashboard ? 'AvatarProfile' : 'ArrowBackBtn'}
            spoken={dashboard ? 'navbar.profile' : wordOfGlyph(buttonLeftIcon)}
            onPress={whileInFront(onPressLeft)}
            style={styles.button}
          >
            {dashboard ? (
              <Avatar source={imgSource} isLarge={vodazo} isContentIcon={!!vodazo && !!isGuestMode} ink={ink} />
            ) : (
              customIconLeft || <Icon name={buttonLeftIcon} size={FONTS.size.XXL} color={ink} />
            )}
          </Pressable>
        )}
      </View>

      <View style={[styles.title, !vodazo && styles.centred]}>
        {customTitle || (
          <RuntimeText
            lg
            role="heading"
            numberOfLines={1}
            translate={translate}
            color={ink}
            {...titleProps}
            testID={id || undefined}
            accessibilityLabel={titleLabel}
          >
            {title}
          </RuntimeText>
        )}
      </View>

      {!isEmpty(bonusName) && (
        <Pressable onPress={() => onPressReferral?.()} style={styles.chip}>
          <Icon name="kv-benefit" size={FONTS.size.XS} color={Color.white} style={styles.chipGlyph} />
          <Text translate={false} caption sm bold numberOfLines={1} color={Color.white}>
            {bonusName?.toUpperCase()}
          </Text>
        </Pressable>
      )}

      {onPressRight ? (
        <View style={styles.slot}>
          <Pressable
            name="Notificationid"
            spoken={wordOfGlyph(buttonRightIcon)}
            onPress={whileInFront(onPressRight)}
            style={styles.button}
          >
            {customIconRight || <Icon name={buttonRightIcon} size={FONTS.size.XXL} color={ink} />}
          </Pressable>
          {isRightRedDot && <View testID="UnreadDot" style={styles.dot} />}
        </View>
      ) : (
        customIconRight || <View style={styles.slot} />
      )}
    </View>
  );
}

interface AvatarProps {
  source: PictureSource | ContentIconSource;
  isLarge?: boolean;
  isContentIcon: boolean;
  ink: string;
}

/**
 * Swaps the picture for an account icon once loading fails. The failure is remembered for the
 * address or file that `source` resolves to, so a new picture gets its own attempt.
 */
function Avatar({ source, isLarge, isContentIcon, ink }: AvatarProps) {
  // `isContentIcon` has to be the same here as in the `Image` below, or the failure would be noted
  // under another picture's key.
  const { uri, file } = resolvePicture(source, isContentIcon);
  const [hasFailed, noteFailure] = usePictureFailure(uri ?? file);
  // Has to stay below the hooks, which React needs to run in the same order on each render.
  if (hasFailed) return <Icon name="kv-account" size={FONTS.size.XXL} color={ink} />;

  return (
    <Image
      source={source}
      contentIcon={isContentIcon}
      style={isLarge ? styles.largeAvatar : styles.avatar}
      onError={noteFailure}
    />
  );
}

/**
 * The counter's opacity defaults to 0, so a caller that passes no `animationKcoin` gets an
 * invisible one. The bar is pinned to the top and takes no room in the layout, so the page has to
 * leave space for it. The arrow is drawn even without a handler.
 */
function KcoinBar({ onPressLeft, kcoin, animationKcoin = 0 }: NavBarLook) {
  const size = useNavBarSize();
  const whileInFront = useWhileInFront();
  return (
    <View style={[styles.kcoinBar, size]}>
      <StatusBarInk color={Color.white} />
      <Pressable spoken="button.back" onPress={whileInFront(onPressLeft)}>
        <Icon name="kv-back" size={FONTS.size.XXL} color={Color.white} />
      </Pressable>
      <Text
        md
        role="heading"
        numberOfLines={1}
        color={Color.white}
        style={styles.kcoinTitle}
        text="historyKcoin.navbar"
      />
      <Animated.View style={[styles.counter, { opacity: animationKcoin }]}>
        <Image contentIcon source="kv-point" style={styles.coin} />
        <Text translate={false} md bold color={Color.white}>
          {kcoin ?? '-'}
        </Text>
      </Animated.View>
    </View>
  );
}

/**
 * `as const` keeps values such as 'row' as literals; widened to `string` they would no longer fit
 * the style types when spread.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;
const pinned = { position: 'absolute', top: 0, left: 0, right: 0 } as const;

/**
 * Half the diameter as radius makes the square round: `circle(24)` gives sides of 24 and a radius
 * of 12, each then scaled.
 */
const circle = (diameter: number) => ({
  width: moderateScale(diameter),
  height: moderateScale(diameter),
  borderRadius: moderateScale(diameter / 2),
});

/**
 * The dot lies over the right button, so `pointerEvents: 'none'` is needed to let a tap on it
 * reach the button. `floating` and `kcoinBar` share `pinned`, which takes them out of the layout.
 */
const styles = sheet({
  bar: { ...row, justifyContent: 'space-between' },
  floating: { ...pinned, bottom: 0, ...(isIos && { zIndex: 1 }) },
  slot: { width: SLOT_HEIGHT + METRICS.gutter.s, height: SLOT_HEIGHT },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, justifyContent: 'center' },
  centred: { alignItems: 'center' },
  avatar: circle(24),
  largeAvatar: circle(40),
  chip: {
    ...row,
    maxWidth: moderateScale(106),
    paddingHorizontal: moderateScale(8),
    paddingVertical: moderateScale(4),
    borderRadius: moderateScale(16),
    backgroundColor: 'rgba(31, 45, 61, 0.2)',
  },
  chipGlyph: { marginRight: moderateScale(3) },
  dot: {
    ...circle(8),
    position: 'absolute',
    top: isIos ? moderateScale(12) : METRICS.gutter.s,
    right: isIos ? moderateScale(20) : METRICS.gutter.s,
    backgroundColor: 'red',
    pointerEvents: 'none',
  },
  kcoinBar: { ...row, ...pinned, paddingHorizontal: METRICS.gutter.m },
  kcoinTitle: { flex: 1, marginLeft: METRICS.gutter.s },
  counter: row,
  coin: { width: moderateScale(24), height: moderateScale(24), marginRight: METRICS.gutter.xxs },
});
