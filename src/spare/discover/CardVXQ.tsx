/*
 * Draws an article in one of two layouts, or a placeholder until it has a title. The short form is
 * a narrow card with picture and title; the long form is a row that adds an excerpt from the
 * article's HTML. Both share one provider element, which stays outside the article's pressables so
 * that it handles its own presses. The article presses hand the whole record to onPress.
 */
import { memo } from 'react';
import { View } from 'react-native';
import {
  Color,
  FONTS,
  Html,
  Image,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Text,
  TNodeChildrenRenderer,
  type CustomRendererProps,
  type TBlock,
} from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import { MiniPlaceholder } from '@/features/discover/views/articles/MiniCard';
import { Provider, Title, type ArticlePress } from '@/features/discover/views/articles/parts';
import type { Language } from '@/languages/types';
import type { DiscoverArticle } from '@/store/slices/news';

type Props = {
  data?: Partial<DiscoverArticle>;
  lang?: Language;
  isLongStyles?: boolean;
  testId?: string;
  onPress?: ArticlePress;
  onPressBrand?: ArticlePress;
};

// What may stand before the first paragraph.
const LEFT_OUT = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'ol', 'li', 'img', 'div', 'figcaption'];

/**
 * Replaces the default drawing of a p tag so that the excerpt can be cut to three lines; the tag's
 * children are still drawn by the HTML library.
 */
const Paragraph = ({ tnode }: CustomRendererProps<TBlock>) => (
  <Text caption lg translate={false} numberOfLines={3} color={Color.grey75}>
    <TNodeChildrenRenderer tnode={tnode} />
  </Text>
);

/**
 * Only the title is tested, yet the type then promises a full article. A caller that sets a title
 * must therefore also supply the other fields read below, such as content in the chosen language
 * for the long form.
 */
const isArticle = (data: Props['data']): data is DiscoverArticle => Boolean(data?.title);

export const CardVXQ = memo(function CardVXQ(props: Props) {
  const { data, lang = 'id', isLongStyles = false, testId = '', onPress, onPressBrand } = props;
  if (!isArticle(data)) return <MiniPlaceholder />;

  const provider = <Provider article={data} onPressBrand={onPressBrand} />;
  if (!isLongStyles) {
    return (
      <Card style={styles.card} contentStyle={styles.content}>
        <Pressable name={testId} hitSlop={0} onPress={() => onPress?.(data)} style={styles.block}>
          <Image source={{ uri: data.image }} style={styles.picture} />
          <Title article={data} lang={lang} style={styles.inset} />
        </Pressable>
        <View style={styles.inset}>{provider}</View>
      </Card>
    );
  }
  // The excerpt is the text before the first closing p tag. '<h2>A</h2><p>B</p><p>C</p>' is cut to
  // '<h2>A</h2><p>B', the ignored h2 drops out, and B remains. Content without a closing p tag is
  // passed on whole.
  return (
    <Card contentStyle={styles.row}>
      <Pressable onPress={() => onPress?.(data)}>
        <Image source={{ uri: data.image }} style={styles.square} />
      </Pressable>
      <View style={styles.words}>
        <Pressable onPress={() => onPress?.(data)}>
          <Title article={data} lang={lang} />
          <Html
            selectable
            html={data.content[lang].split('</p>')[0]}
            ignoredTags={LEFT_OUT}
            renderers={{ p: Paragraph }}
            baseStyle={styles.excerpt}
          />
        </Pressable>
        {provider}
      </View>
    </Card>
  );
});

/**
 * Kept apart from the sheet so that width and height can't drift from each other.
 */
const SQUARE = moderateScale(150);
const { xs } = METRICS.gutter;

const styles = sheet({
  card: { width: moderateScale(153) },
  content: { justifyContent: 'space-between', paddingBottom: xs },
  block: { gap: xs, marginBottom: xs },
  picture: { width: '100%', aspectRatio: 16 / 10, backgroundColor: Color.grey25 },
  inset: { marginHorizontal: xs },
  row: { flexDirection: 'row' },
  square: { width: SQUARE, height: SQUARE, backgroundColor: Color.grey25 },
  words: { flex: 1, justifyContent: 'space-between', padding: moderateScale(12) },
  excerpt: { fontSize: FONTS.size.XS, color: Color.grey75 },
});
