import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import {
  Color,
  Image,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  useSpokenName,
  type PressableProps,
} from '@/components';

export const CARD_RADIUS = moderateScale(10);

type Props = Pick<PressableProps, 'spoken' | 'inner'> & {
  name?: string;
  /** Without it the card is no touch area. */
  onPress?: () => unknown;
  disabled?: boolean;
  isSelected?: boolean;
  /** Lays the packages' pattern over the colour. */
  isPatterned?: boolean;
  color?: string;
  radius?: number;
  /** The card's size and place. */
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The ground of every product card. It is two views because iOS casts no shadow from one that clips. */
export function Card(props: Props) {
  const { name, onPress, disabled, isSelected, isPatterned, color = Color.white, radius = CARD_RADIUS } = props;
  const label = useSpokenName(name);
  const corners = { borderRadius: radius };
  const frame = [METRICS.shadow, corners, { backgroundColor: color }, props.style];
  const content = (
    <>
      <View style={[styles.content, corners, props.contentStyle]}>
        {isPatterned && <Image source="img-product-package-bg-large" style={StyleSheet.absoluteFill} />}
        {props.children}
      </View>
      {isSelected && <View style={[styles.outline, corners]} />}
    </>
  );

  if (!onPress) {
    return (
      <View testID={name} accessibilityLabel={label} style={frame}>
        {content}
      </View>
    );
  }
  return (
    <Pressable
      name={name}
      spoken={props.spoken}
      inner={props.inner}
      onPress={() => onPress()}
      disabled={disabled}
      aria-selected={isSelected}
      hitSlop={0}
      style={({ pressed }) => [frame, pressed && pressedCard]}
    >
      {content}
    </Pressable>
  );
}

export const pressedCard: ViewStyle = { transform: [{ scale: 0.985 }] };

const styles = sheet({
  content: { flexGrow: 1, overflow: 'hidden', userSelect: 'none' },
  outline: { ...StyleSheet.absoluteFill, borderWidth: 2, borderColor: Color.skyBlue75, pointerEvents: 'none' },
});
