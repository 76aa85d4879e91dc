/*
 * Draws a comic as a row with a five-line description, or a skeleton row until the data passes
 * isComic. That check also narrows the partial record to the full one ComicRow needs.
 */
import { METRICS, moderateScale, sheet } from '@/components';
import { ComicRow, ComicRowSkeleton } from '@/features/discover/comics/cards/ComicRow';
import { isComic, type ComicCardProps } from '@/features/discover/comics/cards/parts';
import type { Comic } from '@/store/slices/comic';

type Props = Pick<ComicCardProps, 'testId' | 'onPress' | 'onPressCompany'> & { data?: Partial<Comic> };

export function CardComic({ data, ...props }: Props) {
  if (!isComic(data)) return <ComicRowSkeleton />;
  return <ComicRow {...props} data={data} descLines={5} styleImage={styles.cover} />;
}

/**
 * The width is worked out once, at load: a window 400 wide gives 128.
 */
const styles = sheet({ cover: { width: METRICS.window.width * 0.32, height: moderateScale(159) } });
