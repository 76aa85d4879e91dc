/*
 * Draws a grey card with a logo above an account number. Whatever the caller passes as children,
 * such as a copy label, shares the logo's line. The card has no press handling of its own, so a
 * caller who wants it wraps the card.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text, type PictureSource } from '@/components';

type Props = { logo: PictureSource; number: string; children?: ReactNode };

/** The number has a line to itself: beside the logo, twenty digits would not fit a narrow phone. */
export function AccountCard({ logo, number, children }: Props) {
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Image source={logo} resizeMode="contain" imgHeight={moderateScale(32)} />
        {children}
      </View>
      <Text testID="AccountNumber" translate={false} h3 style={styles.number}>
        {number}
      </Text>
    </View>
  );
}

/**
 * space-between pushes the children to the far edge from the logo; with no children the logo
 * simply stays at the start.
 */
const styles = sheet({
  card: {
    gap: METRICS.gutter.xxs,
    paddingHorizontal: METRICS.gutter.s,
    paddingVertical: moderateScale(12),
    borderRadius: moderateScale(16),
    backgroundColor: Color.grey15,
  },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  number: { letterSpacing: 0.6 },
});
