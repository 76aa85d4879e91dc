import type { Comic } from '@/store/slices/comic';
import { ComicCircle, ComicCircleSkeleton } from '../comics/cards/ComicCircle';
import { ComicRow, ComicRowSkeleton } from '../comics/cards/ComicRow';
import { ComicTile, ComicTileSkeleton } from '../comics/cards/ComicTile';
import { isComic, type ComicCardProps } from '../comics/cards/parts';

type Props = Omit<ComicCardProps, 'data'> & {
  /** An empty record draws the layout's placeholder. */
  data?: Partial<Comic>;
  variant?: 'default' | 'default_secondary' | 'circle' | 'thumbnail' | (string & {});
};

export function CardComicVariant({ data, variant, ...props }: Props) {
  const isFlat = variant === 'default_secondary';
  if (!isComic(data)) {
    if (variant === 'circle') return <ComicCircleSkeleton />;
    if (variant === 'thumbnail') return <ComicTileSkeleton isDiscover={props.isDiscover} />;
    return <ComicRowSkeleton isFlat={isFlat} style={props.style} styleImage={props.styleImage} />;
  }
  if (variant === 'circle') return <ComicCircle {...props} data={data} />;
  if (variant === 'thumbnail') return <ComicTile {...props} data={data} />;
  return <ComicRow {...props} data={data} isFlat={isFlat} hasLikes={!isFlat} />;
}
