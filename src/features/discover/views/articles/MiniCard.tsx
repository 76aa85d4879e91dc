import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Skeleton } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import { datedLine } from '../../articles/wording';
import {
  Info,
  LinePlaceholder,
  Provider,
  ProviderPlaceholder,
  StampChip,
  Title,
  TITLE_LINE,
  ViewBadge,
  type ArticleLayout,
} from './parts';

export function MiniCard({ testId, ...props }: ArticleLayout & { testId: string }) {
  const { article, lang, onPress } = props;
  return (
    <Card style={styles.card} contentStyle={styles.content}>
      <Pressable name={testId} hitSlop={0} onPress={() => onPress?.(article)}>
        <Image source={{ uri: article.image }} style={styles.picture} />
        <ViewBadge article={article} />
        <Title article={article} lang={lang} style={styles.title} />
      </Pressable>
      <View style={styles.foot}>
        <View style={styles.line}>
          <Provider {...props} />
          <Info>{datedLine(article, 'D MMM', lang)}</Info>
        </View>
        <View style={styles.chip}>
          <StampChip {...props} />
        </View>
      </View>
    </Card>
  );
}

export const MiniPlaceholder = () => (
  <Card style={styles.card} contentStyle={styles.content}>
    <Skeleton width="100%" height={moderateScale(100)} radius={0} />
    <View style={[styles.title, styles.waiting]}>
      <LinePlaceholder />
      <LinePlaceholder width="70%" />
    </View>
    <View style={styles.foot}>
      <ProviderPlaceholder />
      <View style={styles.chip} />
    </View>
  </Card>
);

const { xxs, xs } = METRICS.gutter;

const styles = sheet({
  card: { width: moderateScale(160) },
  content: { justifyContent: 'space-between' },
  picture: { width: '100%', aspectRatio: 16 / 10, backgroundColor: Color.grey25 },
  title: { minHeight: 2 * TITLE_LINE, marginTop: xs, marginHorizontal: xs },
  foot: { gap: xxs, padding: xs },
  waiting: { justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: xs },
  // The stamps may come after the article.
  chip: { alignSelf: 'flex-start', minHeight: moderateScale(24) },
});
