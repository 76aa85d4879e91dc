import { Color, METRICS, moderateScale, sheet } from '@/components';

const { gutter } = METRICS;

export const cardLook = sheet({
  card: { overflow: 'hidden', borderRadius: moderateScale(16), backgroundColor: Color.white },
  wide: { marginHorizontal: gutter.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: gutter.xs },
  grow: { flex: 1 },
  pressed: { opacity: 0.8 },
});
