/*
 * Gives receipts their common spacing, as plain rows on a white page or as a white card on a
 * coloured one, where a picture with text can replace the header. The side margin comes from
 * `StatusPage`, which keeps the rows in line with the footer buttons.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet } from '@/components';
import { PAGE_MARGIN } from './StatusPage';

type Props = { children: ReactNode };

export function Receipt({ children }: Props) {
  return <View style={styles.rows}>{children}</View>;
}

/** On a coloured page. */
export function ReceiptCard({ children }: Props) {
  // The order of the styles matters: the card's smaller side padding must come after the padding
  // of `rows` to replace it, while its margin keeps it off the page's edges.
  return <View style={[styles.rows, styles.card]}>{children}</View>;
}

/** Stands for the header on a coloured page. */
export function Cheer({ size, children }: Props & { size: number }) {
  return (
    <View style={styles.cheer}>
      <Image source="img-payment-success" imgWidth={moderateScale(size)} />
      {children}
    </View>
  );
}

const styles = sheet({
  rows: { gap: moderateScale(12), paddingHorizontal: PAGE_MARGIN, paddingVertical: METRICS.gutter.s },
  card: {
    marginHorizontal: PAGE_MARGIN,
    paddingHorizontal: METRICS.gutter.s,
    borderRadius: moderateScale(20),
    backgroundColor: Color.white,
  },
  cheer: {
    alignItems: 'center',
    gap: moderateScale(12),
    paddingHorizontal: PAGE_MARGIN,
    paddingTop: METRICS.gutter.l,
    paddingBottom: PAGE_MARGIN,
  },
});
