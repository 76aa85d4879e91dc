import {
  Color,
  FONTS,
  Html,
  HTMLImage,
  moderateScale,
  sheet,
  YoutubePlayer,
  type CustomRendererProps,
  type TagStyles,
  type TBlock,
} from '@/components';
import { getYoutubeId } from '@/utils/videoLinks';

const VIDEO_HEIGHT = 225;

const Picture = ({ tnode: { attributes } }: CustomRendererProps<TBlock>) => (
  <HTMLImage uri={attributes.src} source={{ uri: attributes.src }} alt={attributes.alt} />
);

/** Only the known player's frames are drawn. */
function Video({ tnode }: CustomRendererProps<TBlock>) {
  const id = getYoutubeId(tnode.attributes.src);
  return id ? <YoutubePlayer videoId={id} height={VIDEO_HEIGHT} /> : null;
}

const renderers = { img: Picture, iframe: Video };

type Props = { html: string; onPressLink: (address: string) => unknown };

export const ArticleBody = ({ html, onPressLink }: Props) => (
  <Html
    selectable
    html={html}
    baseStyle={styles.text}
    tagsStyles={tags}
    classesStyles={classes}
    renderers={renderers}
    onLinkPress={onPressLink}
  />
);

const heading = (size: number) => ({
  marginTop: moderateScale(20),
  marginBottom: moderateScale(4),
  fontSize: size,
  lineHeight: size * 1.35,
});
const cell = { padding: moderateScale(6) };

const tags: TagStyles = {
  h2: heading(FONTS.size.XL),
  h3: heading(FONTS.size.L),
  h4: heading(FONTS.size.M),
  li: { lineHeight: moderateScale(24), marginBottom: moderateScale(4) },
  figcaption: { fontSize: FONTS.size.XS, color: Color.grey75, textAlign: 'center' },
  table: { marginVertical: moderateScale(12), borderTopWidth: 1, borderTopColor: Color.grey25 },
  tr: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: Color.grey25 },
  th: { ...cell, flex: 1 },
  td: { ...cell, flex: 1 },
};

const classes: TagStyles = {
  italic: { fontFamily: FONTS.type.regular },
  'bold-italic': { fontFamily: FONTS.type.regular },
};

const styles = sheet({ text: { fontSize: FONTS.size.M, lineHeight: moderateScale(25), color: Color.grey100 } });
