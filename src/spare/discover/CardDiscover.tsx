/*
 * Draws a narrow article card with a picture, a title and an author line. The card itself takes no
 * press: picture and title both call onPress, while the author line calls onPressAuthor. Missing
 * texts become empty and missing pictures are left out, so the card can be drawn from partial
 * data.
 */
import { memo } from 'react';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';

type Props = Partial<Record<'title' | 'image' | 'authorName' | 'authorImage', string>> & {
  onPress?: () => unknown;
  onPressAuthor?: () => unknown;
};

export const CardDiscover = memo(function CardDiscover(props: Props) {
  const { title = '', image, authorName = '', authorImage, onPress, onPressAuthor } = props;
  return (
    <Card style={styles.card} contentStyle={styles.content}>
      <Pressable onPress={() => onPress?.()} style={styles.picture}>
        {!!image && <Image source={{ uri: image }} style={styles.picture} />}
      </Pressable>
      <Pressable onPress={() => onPress?.()}>
        <Text bold translate={false} numberOfLines={2} style={styles.words}>
          {title}
        </Text>
      </Pressable>
      <Pressable onPress={() => onPressAuthor?.()} style={[styles.words, styles.author]}>
        {!!authorImage && <Image source={{ uri: authorImage }} style={styles.logo} />}
        <Text caption sm translate={false} numberOfLines={1} style={styles.name}>
          {authorName}
        </Text>
      </Pressable>
    </Card>
  );
});

const { xs, xxs } = METRICS.gutter;

/**
 * The 16 / 10 ratio makes a picture 160 wide 100 high. The author's automatic top margin takes up
 * spare height, which keeps that line at the bottom when the card is stretched.
 */
const styles = sheet({
  card: { width: moderateScale(153) },
  content: { gap: xs, paddingBottom: xs },
  picture: { width: '100%', aspectRatio: 16 / 10, backgroundColor: Color.grey25 },
  words: { marginHorizontal: xs },
  author: { flexDirection: 'row', alignItems: 'center', gap: xxs, marginTop: 'auto' },
  logo: { width: moderateScale(16), height: moderateScale(16), borderRadius: moderateScale(8) },
  name: { flexShrink: 1 },
});
