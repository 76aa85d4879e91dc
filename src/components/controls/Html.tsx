import {
  defaultListStyleSpecs,
  HTMLContentModel,
  HTMLElementModel,
  RenderHTML,
  type CustomTagRendererRecord,
  type ListStyleSpec,
  type MixedStyleDeclaration,
  type RenderHTMLProps,
} from '@native-html/render';
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import { Color, FONTS, METRICS, Theme, width } from '@/components/theme';
import { keepAmountsWhole } from '@/utils/numbers';
import { HtmlPicture } from './HtmlPicture';
import { DROPPED_TAGS, tameElement } from './htmlRules';

export { TNodeChildrenRenderer } from '@native-html/render';
export type { CustomRendererProps, TBlock, TNode } from '@native-html/render';

export type TagStyles = Readonly<Record<string, TextStyle>>;

export type HtmlProps = {
  /** A server may send a number for a text. */
  html?: string | number | null;
  baseStyle?: StyleProp<TextStyle>;
  tagsStyles?: TagStyles;
  classesStyles?: TagStyles;
  /** A tag with a renderer of its own is let through, "iframe" included. */
  renderers?: CustomTagRendererRecord;
  /** Left out together with their content. */
  ignoredTags?: string[];
  /** Gets only safe addresses. Without it the phone opens the link. */
  onLinkPress?: (address: string) => void;
  /** The widest that a picture is drawn. */
  contentWidth?: number;
  /** Marks the items of an unordered list with a dash in place of a dot. */
  dashedLists?: boolean;
  selectable?: boolean;
  allowFontScaling?: boolean;
};

// The faces carry the emphasis: asked for a weight as well, Android falls back to the system font.
const bold: TextStyle = { fontFamily: FONTS.type.bold, fontWeight: 'normal' };
const italic: TextStyle = { fontFamily: FONTS.type.italic, fontStyle: 'normal' };

const ownBase: TextStyle = { fontFamily: FONTS.type.regular, fontSize: FONTS.size.S, color: Theme.dark };
const ownTags: TagStyles = {
  ...Object.fromEntries(['b', 'strong', 'th', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6'].map(tag => [tag, bold])),
  i: italic,
  em: italic,
  a: { color: Color.skyBlue125, textDecorationColor: Color.skyBlue125 },
  p: { marginVertical: METRICS.gutter.xs },
  ul: { marginVertical: METRICS.gutter.xxxs },
  ol: { marginVertical: METRICS.gutter.xxxs },
};

const COLUMN_WIDTH = width - 2 * METRICS.gutter.m;

const faces = Object.values(FONTS.type);
const inlineStyles: RenderHTMLProps['allowedStyles'] = ['color', 'textAlign', 'textDecorationLine'];

// The renderer types a style more narrowly than the platform does, and skips what it does not know.
const forRenderer = (style: StyleProp<TextStyle>) => StyleSheet.flatten(style) as MixedStyleDeclaration;

const merged = (own: TagStyles, given: TagStyles = {}) =>
  Object.fromEntries(Object.keys({ ...own, ...given }).map(name => [name, forRenderer([own[name], given[name]])]));

const dash: ListStyleSpec = {
  type: 'unitary',
  counterStyleRenderer: defaultListStyleSpecs.disc.counterStyleRenderer,
  Component: ({ color, fontSize, lineHeight }) => (
    <Text allowFontScaling={false} style={{ color, fontSize, lineHeight, fontFamily: FONTS.type.regular }}>
      -
    </Text>
  ),
};
const dashes = { disc: dash, circle: dash, square: dash };

const frameModel = () => ({
  iframe: HTMLElementModel.fromCustomModel({ tagName: 'iframe', contentModel: HTMLContentModel.block, isOpaque: true }),
});

/** The one way in which markup reaches the screen. */
export function Html({
  html,
  baseStyle,
  tagsStyles,
  classesStyles,
  renderers,
  ignoredTags = [],
  onLinkPress,
  contentWidth = COLUMN_WIDTH,
  dashedLists,
  selectable = false,
  allowFontScaling = false,
}: HtmlProps) {
  if (html === undefined || html === null || html === '') return null;

  const customTags = Object.keys(renderers ?? {});
  const base = StyleSheet.flatten([ownBase, baseStyle]);
  const { fontSize = FONTS.size.S } = base;
  // Left alone, a list's marks keep one fixed line height whatever the size of the text beside them.
  const lineHeight = tagsStyles?.li?.lineHeight ?? base.lineHeight ?? fontSize * 1.2;
  const list = { markerTextStyle: { lineHeight } };

  return (
    <RenderHTML
      source={{ html: keepAmountsWhole(String(html)) }}
      contentWidth={contentWidth}
      emSize={fontSize}
      systemFonts={faces}
      baseStyle={forRenderer(base)}
      tagsStyles={merged(ownTags, tagsStyles)}
      classesStyles={merged({}, classesStyles)}
      allowedStyles={inlineStyles}
      ignoredDomTags={[...DROPPED_TAGS.filter(tag => !customTags.includes(tag)), ...ignoredTags]}
      domVisitors={{ onElement: element => tameElement(element, customTags) }}
      customHTMLElementModels={frameModel()}
      renderers={{ img: HtmlPicture, ...renderers }}
      renderersProps={{
        ol: list,
        ul: list,
        ...(onLinkPress && { a: { onPress: (_, address) => onLinkPress(address) } }),
      }}
      customListStyleSpecs={dashedLists ? dashes : undefined}
      defaultTextProps={{ selectable, allowFontScaling }}
      enableExperimentalMarginCollapsing
    />
  );
}
