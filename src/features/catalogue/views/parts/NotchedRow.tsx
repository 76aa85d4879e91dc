import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Color, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';
import { CARD_RADIUS, pressedCard } from './Card';
import { Price } from './Price';
import { Blurb } from './words';

export const ROW_PICTURE = moderateScale(56);
const NOTCH = moderateScale(52);

type Props = {
  name?: string;
  onPress?: () => unknown;
  disabled?: boolean;
  isSelected?: boolean;
  color?: string;
  /** Straddles the left edge. */
  picture?: ReactNode;
  /** Sits in a notch of the right edge. */
  mark: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The overhanging parts lie inside the touch area, since Android takes no touch outside a view. */
export function NotchedRow({ name, onPress, disabled, isSelected, color = Color.white, ...props }: Props) {
  const { picture, mark, style, children } = props;
  const content = (
    <>
      <View
        style={[styles.card, !!picture && styles.pictured, { backgroundColor: color }, isSelected && styles.selected]}
      >
        {children}
      </View>
      {!!picture && <View style={[styles.over, styles.picture]}>{picture}</View>}
      <View style={[styles.over, styles.notch]}>{mark}</View>
    </>
  );
  if (!onPress) return <View style={[styles.row, style]}>{content}</View>;
  return (
    <Pressable
      name={name}
      onPress={() => onPress()}
      disabled={disabled}
      aria-selected={isSelected}
      hitSlop={0}
      style={({ pressed }) => [styles.row, style, pressed && pressedCard]}
    >
      {content}
    </Pressable>
  );
}

export function RowWords({ title, blurb, price }: { title: string; blurb: string; price: number }) {
  return (
    <>
      <View style={styles.heading}>
        <Text translate={false} lg bold>
          {title}
        </Text>
        <Price value={price} size={moderateScale(14)} />
      </View>
      <Blurb>{blurb}</Blurb>
    </>
  );
}

const styles = sheet({
  row: { justifyContent: 'center', userSelect: 'none' },
  card: {
    justifyContent: 'center',
    gap: moderateScale(2),
    minHeight: moderateScale(64),
    marginRight: NOTCH / 2,
    padding: METRICS.gutter.xs,
    paddingLeft: METRICS.gutter.s,
    paddingRight: NOTCH / 2 + METRICS.gutter.xxs,
    borderRadius: CARD_RADIUS,
    borderWidth: 2,
    borderColor: Color.transparent,
    ...METRICS.shadow,
  },
  pictured: {
    minHeight: moderateScale(80),
    marginLeft: ROW_PICTURE / 2,
    paddingLeft: ROW_PICTURE / 2 + METRICS.gutter.xs,
  },
  selected: { borderColor: Color.skyBlue75 },
  over: { position: 'absolute', zIndex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { left: 0 },
  notch: { right: 0, width: NOTCH, height: NOTCH, borderRadius: NOTCH / 2, backgroundColor: Color.grey15 },
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: METRICS.gutter.xs,
  },
});
