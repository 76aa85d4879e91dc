import { Color, moderateScale, sheet, Text } from '@/components';

type Props = { children?: string | null; color?: string; lines?: number };

export const BLURB_LINE = moderateScale(16);

export function Title({ children, color, lines = 1 }: Props) {
  return (
    <Text translate={false} md bold numberOfLines={lines} color={color} style={styles.whole}>
      {children}
    </Text>
  );
}

export function Blurb({ children, color = Color.grey75, lines = 2 }: Props) {
  return (
    <Text translate={false} caption md numberOfLines={lines || undefined} color={color} style={styles.blurb}>
      {children}
    </Text>
  );
}

const styles = sheet({
  whole: { flexShrink: 0 },
  blurb: { flexShrink: 0, lineHeight: BLURB_LINE },
});
