/*
 * Draws the app's standard button: a title between two optional icons, in a solid or an outlined
 * style. Three small functions turn the props into the ground, the text colour and the size, and
 * RuntimeButton puts them together. The icons take the colour of the title, so a change in
 * buttonText reaches both. Presses pass through useDebouncedPress, so the action runs after a
 * delay and not on the tap itself.
 */
import type { ReactNode } from 'react';
import { View, type GestureResponderEvent, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { METRICS, moderateScale, sheet, ThemeButton, ThemeButtonText } from '@/components/theme';
import type { TextParams } from '@/languages/types';
import { isTablet } from '@/libraries/formFactor';
import { isIos } from '@/libraries/platform';
import { GlyphOrPicture, type IconSource } from './GlyphOrPicture';
import { Pressable } from './Pressable';
import { RuntimeText, type Translatable } from './Text';
import { useDebouncedPress } from './useDebouncedPress';

type Kind = { white?: boolean; transparent?: boolean; disabled?: boolean };

/** Everything a button takes apart from its words. */
export type ButtonLook = Kind & {
  titleParams?: TextParams;
  onPress?: (event: GestureResponderEvent) => unknown;
  debounceDuration?: number;
  small?: boolean;
  bold?: boolean;
  name?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  icon?: IconSource;
  /** Against its name, this draws `icon` as a glyph; without it `icon` is a content icon. */
  isContentIcon?: boolean;
  iconSize?: number;
  rightIcon?: IconSource;
  /**
   * Works as isContentIcon does, for the icon on the right: true draws it as a glyph.
   */
  isRightContentIcon?: boolean;
  rightIconSize?: number;
};

export type ButtonProps = ButtonLook & Translatable<'title'>;

/**
 * Transparent is decided before disabled, so a disabled outlined button keeps its outline, in the
 * inactive colour, and does not turn into a solid grey one. White has no effect on a disabled
 * button.
 */
function buttonContainer({ white, transparent, disabled }: Kind): ViewStyle {
  if (transparent) {
    const enabledColor = white ? ThemeButton.secondary : ThemeButton.dark;
    return {
      backgroundColor: ThemeButton.transparent,
      borderWidth: moderateScale(1),
      borderColor: disabled ? ThemeButton.inactiveTransparent : enabledColor,
    };
  }
  if (disabled) return { backgroundColor: ThemeButton.inactive };
  return { backgroundColor: white ? ThemeButton.secondary : ThemeButton.primary };
}

function buttonText({ white, transparent, disabled }: Kind) {
  if (disabled) return { color: transparent ? ThemeButtonText.inactiveTransparent : ThemeButtonText.primary };
  // White means a light ground on a solid button but light text on an outlined one, so the flag is
  // turned round for the latter. A white solid button gets the secondary text colour, and a white
  // transparent one gets the primary.
  const onLightGround = transparent ? !white : white;
  return { color: onLightGround ? ThemeButtonText.secondary : ThemeButtonText.primary };
}

/**
 * The tablet test comes first, so an iPad takes the tablet height of 50 and not the iOS height of
 * 56. A small button on a tablet is 35 high with a side padding of 5, before scaling. Outside
 * tablets and iOS no side padding is set.
 */
function buttonType(small?: boolean): ViewStyle {
  const paddingHorizontal = moderateScale(small ? 5 : 10);
  if (isTablet) return { height: moderateScale(small ? 35 : 50), paddingHorizontal };
  if (isIos) return { height: moderateScale(small ? 45 : 56), paddingHorizontal };
  return { height: moderateScale(small ? 40 : 56) };
}

type SideIconProps = { source: IconSource; isGlyph?: boolean; size?: number; color: string; style: ViewStyle };

function SideIcon({ source, isGlyph, size = moderateScale(24), color, style }: SideIconProps) {
  const box = { width: moderateScale(size), height: moderateScale(size) };
  return (
    <View style={[styles.iconBox, box, style]}>
      <GlyphOrPicture
        source={source}
        as={isGlyph ? 'glyph' : 'contentIcon'}
        size={size}
        color={color}
        pictureStyle={{ width: size, height: size }}
      />
    </View>
  );
}

/** `Button` for a title that the compiler cannot see; as `RuntimeText` is to `Text`. */
export function RuntimeButton(props: ButtonLook & { title?: string | null; translate?: boolean }) {
  const { title, translate = true, bold = true, disabled, icon, rightIcon } = props;
  // A disabled button hands over no action, which is how a tap made just before the button was
  // disabled comes to nothing when its delay ends.
  const press = useDebouncedPress(disabled ? undefined : props.onPress, props.debounceDuration);
  const { color } = buttonText(props);

  // Later styles win: the caller's style can override the size and the colours, and the pressed
  // opacity comes last so that it shows whatever the caller sets. An undefined title shows the
  // literal word Button, with translation off because that word is not a key; a null title is
  // passed on as it is.
  return (
    <Pressable
      name={props.name}
      disabled={disabled}
      onPress={press}
      style={({ pressed }) => [
        styles.button,
        buttonType(props.small),
        buttonContainer(props),
        props.style,
        pressed && styles.pressed,
      ]}
    >
      {!!icon && (
        <SideIcon source={icon} isGlyph={props.isContentIcon} size={props.iconSize} color={color} style={styles.left} />
      )}
      <RuntimeText
        md
        center
        bold={bold}
        color={color}
        translate={translate && title !== undefined}
        params={props.titleParams}
        style={props.textStyle}
      >
        {title === undefined ? 'Button' : title}
      </RuntimeText>
      {!!rightIcon && (
        <SideIcon
          source={rightIcon}
          isGlyph={props.isRightContentIcon}
          size={props.rightIconSize}
          color={color}
          style={styles.right}
        />
      )}
    </Pressable>
  );
}

/**
 * The same function under stricter props, so that the compiler checks the title. Nothing differs
 * when it runs.
 */
export const Button: (props: ButtonProps) => ReactNode = RuntimeButton;

/**
 * The radius of 28 is half of the greatest height, 56, so the ends are fully round at each height
 * that buttonType gives.
 */
const styles = sheet({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(28),
    userSelect: 'none',
  },
  pressed: { opacity: 0.8 },
  iconBox: { alignItems: 'center', justifyContent: 'center' },
  left: { marginRight: METRICS.gutter.xs },
  right: { marginLeft: METRICS.gutter.xs },
});
