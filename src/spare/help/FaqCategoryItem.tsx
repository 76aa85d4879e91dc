/*
 * Draws one FAQ category as a pressable card with title and picture, or a card with a skeleton in
 * it while there is no category to show.
 */
import { Image, METRICS, moderateScale, sheet, Skeleton, Text } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import { categoryPicture } from '@/features/help/faq/rules';
import type { FaqCategory } from '@/store/slices/faq';
import { isEmpty } from '@/utils/values';

type Props = { data?: FaqCategory | Record<string, never> | null; onPress?: () => unknown };

/**
 * Narrows the type, so that past the early return the category's fields can be read without null
 * checks.
 */
const isCategory = (data: Props['data']): data is FaqCategory => !isEmpty(data);

export function FaqCategoryItem({ data, onPress }: Props) {
  if (!isCategory(data)) {
    return (
      <Card style={styles.card} contentStyle={styles.content}>
        <Skeleton width={80} height={20} />
      </Card>
    );
  }
  return (
    <Card
      name={`${data.category_alias}Id`}
      onPress={() => onPress?.()}
      style={styles.card}
      contentStyle={styles.content}
    >
      <Text html translate={false} bold sm>
        {data.category_title}
      </Text>
      <Image source={categoryPicture(data)} resizeMode="contain" style={styles.picture} />
    </Card>
  );
}

/**
 * The picture is placed absolutely in the bottom right corner, so it takes no room from the title
 * in the layout.
 */
const styles = sheet({
  card: { width: moderateScale(155), height: moderateScale(172) },
  content: { padding: METRICS.gutter.s },
  picture: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: moderateScale(105),
    height: moderateScale(104),
  },
});
