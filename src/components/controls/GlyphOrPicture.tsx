/*
 * Draws an icon as a font glyph or as an image, whichever the as prop asks for.
 */
import type { ImageStyle, StyleProp, TextStyle } from 'react-native';
import { Icon, type Glyph } from './Icon';
import { Image, type ContentIconSource, type PictureSource } from './Image';

export type IconSource = Glyph | ContentIconSource | PictureSource;

type Props = {
  source: IconSource;
  as: 'glyph' | 'contentIcon' | 'picture';
  /**
   * Size and color reach the glyph alone; a picture is sized through pictureStyle.
   */
  size?: number;
  color?: string;
  glyphStyle?: StyleProp<TextStyle>;
  pictureStyle?: StyleProp<ImageStyle>;
};

/** For controls whose icon prop means a glyph or a picture, depending on a flag beside it. */
export function GlyphOrPicture({ source, as, size, color, glyphStyle, pictureStyle }: Props) {
  // A bare string becomes { key }, so both branches below can expect an object.
  const named = typeof source === 'string' ? { key: source } : source;
  // A source without a key names no glyph, so nothing is drawn.
  if (as === 'glyph')
    return named && 'key' in named ? <Icon name={named} size={size} color={color} style={glyphStyle} /> : null;
  return <Image source={named} contentIcon={as === 'contentIcon'} resizeMode="contain" style={pictureStyle} />;
}
