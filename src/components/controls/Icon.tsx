import type { ComponentProps } from 'react';
import { Animated, StyleSheet, Text, type TextProps } from 'react-native';
import { moderateScale, sheet, Theme } from '@/components/theme';
import { glyphFontFamily, glyphs, type GlyphName } from '@/components/theme/glyphs';
import { Pressable } from './Pressable';
import { lookUp, type RuntimeKey } from './registry';

export type Glyph = GlyphName | RuntimeKey;

export type IconProps = Omit<TextProps, 'style' | 'children'> & {
  name: Glyph;
  size?: number;
  color?: string;
  objectId?: string | number;
} & (
    | { animated?: false; style?: TextProps['style'] }
    | { animated: true; style?: ComponentProps<typeof Animated.Text>['style'] }
  );

export function Icon(props: IconProps) {
  const { name, size = moderateScale(18), color = Theme.dark, objectId, animated, style, onPress, ...rest } = props;
  const codePoint = lookUp(glyphs, name);
  if (codePoint === undefined) return null;

  const id = objectId?.toString();
  const look = [styles.glyph, { fontSize: size, color }];
  const shared = {
    ...(id && !onPress ? { testID: id, accessibilityLabel: id } : { 'aria-hidden': !rest.accessibilityLabel }),
    ...rest,
    allowFontScaling: false,
    children: String.fromCodePoint(codePoint),
  };

  if (props.animated) {
    const glyph = <Animated.Text {...shared} style={[look, props.style]} />;
    return onPress ? (
      <Pressable name={id} onPress={onPress} disabled={rest.disabled}>
        {glyph}
      </Pressable>
    ) : (
      glyph
    );
  }
  if (!onPress) return <Text {...shared} style={[look, props.style]} />;

  // A text cannot take touches beyond its edges, so a pressable takes the glyph's place in the layout.
  const { color: ink = color, fontSize = size, textAlign, ...box } = StyleSheet.flatten(props.style) ?? {};
  return (
    <Pressable name={id} onPress={onPress} disabled={rest.disabled} style={box}>
      <Text {...shared} style={[styles.glyph, { color: ink, fontSize, textAlign }]} />
    </Pressable>
  );
}

const styles = sheet({
  glyph: { fontFamily: glyphFontFamily, includeFontPadding: false, userSelect: 'none' },
});
