import { FONTS, moderateScale, sheet } from '@/components/theme';

type Flag = 'p' | 'h1' | 'h2' | 'h3' | 'lg' | 'md' | 'sm' | 'input' | 'caption';

export type TextFlags = Partial<Record<Flag | 'bold' | 'center' | 'underline' | 'lineHeight', boolean>>;

/** Splits a text's props into the style that its flags stand for and what is left for the platform. */
export function typography<Props extends TextFlags & { animated?: boolean; style?: unknown }>(props: Props) {
  const { p, h1, h2, h3, lg, md, sm, input, caption, bold, center, underline, lineHeight, animated, style, ...rest } =
    props;
  const look = [
    styles.base,
    p && styles.p,
    h1 && styles.h1,
    h2 && styles.h2,
    h3 && styles.h3,
    lg && styles.lg,
    md && styles.md,
    sm && styles.sm,
    input && lg && styles.inputLarge,
    input && md && styles.inputMedium,
    input && sm && styles.inputSmall,
    caption && lg && styles.captionLarge,
    caption && md && styles.captionMedium,
    caption && sm && styles.captionSmall,
    bold && styles.bold,
    center && styles.center,
    underline && styles.underline,
    lineHeight && styles.lineHeight,
  ];
  return { look, rest };
}

const { size, type } = FONTS;
const regular = (fontSize: number) => ({ fontSize, fontFamily: type.regular });
const heading = (fontSize: number) => ({ fontSize, fontFamily: type.bold });

const styles = sheet({
  // Android's padding lies only above this face's letters, and would push them off centre.
  base: { ...regular(size.S), flexShrink: 1, minWidth: 0, includeFontPadding: false },
  p: regular(size.M),
  h1: heading(size.XXXL),
  h2: heading(size.XXL),
  h3: heading(size.XL),
  lg: { fontSize: size.L },
  md: { fontSize: size.M },
  sm: { fontSize: size.S },
  inputLarge: regular(size.XXL),
  inputMedium: regular(size.XL),
  inputSmall: regular(size.L),
  captionLarge: regular(size.XS),
  captionMedium: regular(size.XXS),
  captionSmall: regular(size.XXXS),
  bold: { fontFamily: type.bold },
  center: { textAlign: 'center' },
  underline: { textDecorationLine: 'underline' },
  lineHeight: { lineHeight: moderateScale(26) },
});
