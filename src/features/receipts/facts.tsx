/*
 * Draws the labelled details of an order: single facts, a code with facts at its side, and a
 * pressable card for the pickup place. The pieces keep no state of their own, and what they show
 * and do comes from the page through its props.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, FONTS, Icon, METRICS, moderateScale, Pressable, sheet, Text, useDebouncedPress } from '@/components';
import type { TextKey } from '@/languages/types';
import type { Action } from './pageProps';

type FactProps = {
  label: TextKey;
  value?: string | null;
  /** Under its label instead of beside it. */
  stacked?: boolean;
  /**
   * Also puts the value under its label, whether or not `stacked` is set.
   */
  centred?: boolean;
  /**
   * Limits `value` only; children have to limit themselves.
   */
  numberOfLines?: number;
  /** In the place of `value`. */
  children?: ReactNode;
};

/**
 * Children replace the value when they are neither null nor undefined. A value given as text is
 * never translated, and it is selectable so that a number or code can be copied.
 */
export function Fact({ label, value, stacked, centred, numberOfLines, children }: FactProps) {
  // The value is aligned to the right only in this layout, where it shares the line with its
  // label.
  const isBeside = !stacked && !centred;
  return (
    <View style={[isBeside ? styles.beside : styles.stacked, centred && styles.centred]}>
      <Text caption lg color={Color.grey75} text={label} style={styles.label} />
      {children ?? (
        <Text
          translate={false}
          bold
          selectable
          center={centred}
          numberOfLines={numberOfLines}
          style={isBeside && styles.right}
        >
          {value}
        </Text>
      )}
    </View>
  );
}

/**
 * The facts take the width that the code leaves over, so the code keeps its own size and long
 * facts wrap.
 */
export function CodeBesideFacts({ code, children }: { code: ReactNode; children: ReactNode }) {
  // `row` comes after `card`, so its wider gap of 14 scaled units replaces the card's.
  return (
    <View style={[styles.card, styles.row]}>
      {code}
      <View style={styles.facts}>{children}</View>
    </View>
  );
}

/**
 * The name is cut to one line, which keeps the card's height steady for long addresses. The whole
 * card is pressable, and a double tap counts once.
 */
export function PlaceCard({ name, onPress }: { name?: string | null; onPress?: Action }) {
  const press = useDebouncedPress(() => onPress?.());
  return (
    <Pressable testID="PickupPlace" onPress={press} style={({ pressed }) => [styles.place, pressed && styles.pressed]}>
      <Icon name="kv-pin" size={FONTS.size.XXL} color={Color.skyBlue125} />
      <View style={styles.placeName}>
        <Text caption md color={Color.grey100} text="paymentConfirmation.success.pickupBoothIndomaret.title" />
        <Text translate={false} bold numberOfLines={1}>
          {name}
        </Text>
      </View>
      <Icon name="kv-arrow-right" color={Color.skyBlue125} />
    </Pressable>
  );
}

/**
 * `as const` keeps 'row' and 'center' as literal types, which the style sheet needs once this is
 * spread into other styles.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;
const borderRadius = moderateScale(16);

const styles = sheet({
  beside: { ...row, justifyContent: 'space-between', gap: METRICS.gutter.s },
  stacked: { gap: moderateScale(3) },
  centred: { alignItems: 'center' },
  label: { flexShrink: 0 },
  right: { textAlign: 'right' },
  card: { gap: METRICS.gutter.xs, padding: moderateScale(14), borderRadius, borderWidth: 1, borderColor: Color.grey25 },
  row: { ...row, gap: moderateScale(14) },
  facts: { flex: 1, gap: METRICS.gutter.s },
  place: { ...row, gap: moderateScale(10), padding: moderateScale(12), borderRadius, backgroundColor: Color.skyBlue25 },
  placeName: { flex: 1, gap: 2 },
  pressed: { opacity: 0.8 },
});
