import type { ComponentProps } from 'react';
import { Animated, StyleSheet, Text, type TextProps } from 'react-native';
import { moderateScale, sheet, Theme } from '@/components/theme';
import { glyphFontFamily, glyphs, type GlyphName } from '@/components/theme/glyphs';
import type { TextKey } from '@/languages/types';
import { Pressable } from './Pressable';
import { lookUp, type RuntimeKey } from './registry';
import { useSpokenName } from './spokenName';

export type Glyph = GlyphName | RuntimeKey;

const words: Partial<Record<GlyphName, TextKey>> = {
  'kv-3-dots': 'button.share',
  'kv-arrow-left': 'spoken.previous',
  'kv-arrow-right': 'spoken.next',
  'kv-back': 'button.back',
  'kv-close': 'button.close',
  'kv-copy': 'text.copy',
  'kv-notification-off': 'navbar.notification',
  'kv-phonebook': 'spoken.contacts',
  'kv-reload': 'button.reload',
  'kv-scan': 'spoken.scan',
  'kv-search': 'button.search',
  'kv-share-bold': 'button.share',
  'kv-sort-list': 'spoken.list',
};

/** What a button says that shows this glyph alone. */
export const wordOfGlyph = (glyph: string | RuntimeKey) => lookUp(words, glyph);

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
  const id = objectId?.toString();
  const label = useSpokenName(id);
  const codePoint = lookUp(glyphs, name);
  if (codePoint === undefined) return null;

  const look = [styles.glyph, { fontSize: size, color }];
  const shared = {
    ...(id && !onPress && { testID: id, accessibilityLabel: label }),
    'aria-hidden': !(rest.accessibilityLabel || (label && !onPress)),
    ...rest,
    allowFontScaling: false,
    children: String.fromCodePoint(codePoint),
  };

  const press = onPress && { name: id, spoken: wordOfGlyph(name), onPress, disabled: rest.disabled };

  if (props.animated) {
    const glyph = <Animated.Text {...shared} style={[look, props.style]} />;
    return press ? <Pressable {...press}>{glyph}</Pressable> : glyph;
  }
  if (!press) return <Text {...shared} style={[look, props.style]} />;

  // A text cannot take touches beyond its edges, so a pressable takes the glyph's place in the layout.
  const { color: ink = color, fontSize = size, textAlign, ...box } = StyleSheet.flatten(props.style) ?? {};
  return (
    <Pressable {...press} style={box}>
      <Text {...shared} style={[styles.glyph, { color: ink, fontSize, textAlign }]} />
    </Pressable>
  );
}

const styles = sheet({
  glyph: { fontFamily: glyphFontFamily, includeFontPadding: false, userSelect: 'none' },
});
