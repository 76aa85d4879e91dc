import {
  Color,
  FONTS,
  Icon,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Text,
  Theme,
  type GlyphName,
} from '@/components';
import type { TextKey } from '@/languages/types';

type Props = { name?: string; title: TextKey; glyph: GlyphName; onPress: () => void };

/** A way on from a screen that is not built yet. */
export function StubRow({ name, title, glyph, onPress }: Props) {
  return (
    <Pressable name={name} hitSlop={0} onPress={() => onPress()} style={styles.row}>
      <Icon name={glyph} size={FONTS.size.XL} color={Theme.primary(125)} />
      <Text text={title} style={styles.title} />
      <Icon name="kv-arrow-right" color={Color.grey50} />
    </Pressable>
  );
}

export const stubRowStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: moderateScale(12),
  minHeight: moderateScale(56),
  paddingHorizontal: METRICS.gutter.s,
  borderRadius: moderateScale(16),
  backgroundColor: Theme.light,
} as const;

const styles = sheet({ row: stubRowStyle, title: { flex: 1 } });
