import { memo } from 'react';
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import type { Language } from '@/languages/types';
import type { DiscoverArticle } from '@/store/slices/news';
import { FullCard, FullPlaceholder } from './articles/FullCard';
import { MiniCard, MiniPlaceholder } from './articles/MiniCard';
import type { ArticlePress } from './articles/parts';
import { RowCard, RowPlaceholder } from './articles/RowCard';

export type ArticleVariant = 'mini' | 'full_primary' | 'full_secondary' | 'row_primary' | 'row_secondary';

type Props = {
  /** An empty record, or none, draws a placeholder. */
  data?: DiscoverArticle | Record<string, never>;
  lang?: Language;
  variant?: ArticleVariant;
  /** What reading it pays. */
  kStamp?: number;
  isCompletedMission?: boolean;
  /** For full cards that stand side by side. */
  isDiscover?: boolean;
  isHideDesc?: boolean;
  testId?: string;
  /** These two are the row layouts' own. */
  style?: StyleProp<ViewStyle>;
  styleImage?: StyleProp<ImageStyle>;
  onPress?: ArticlePress;
  onPressBrand?: ArticlePress;
};

const isArticle = (data: Props['data']): data is DiscoverArticle => data !== undefined && 'title' in data;

export const CardVXQVariant = memo(function CardVXQVariant(props: Props) {
  const { data, lang = 'id', variant = 'mini', kStamp = 0, isCompletedMission = false, testId = '' } = props;
  const { isDiscover = false, isHideDesc = false, style, styleImage, onPress, onPressBrand } = props;
  const article = isArticle(data) && { article: data, lang, kStamp, isCompletedMission, onPress, onPressBrand };

  switch (variant) {
    case 'full_primary':
    case 'full_secondary': {
      const look = { isPrimary: variant === 'full_primary', isDiscover, isHideDesc };
      return article ? <FullCard {...article} {...look} /> : <FullPlaceholder {...look} />;
    }
    case 'row_primary':
    case 'row_secondary': {
      const look = { isPrimary: variant === 'row_primary', style, styleImage };
      return article ? <RowCard {...article} {...look} /> : <RowPlaceholder {...look} />;
    }
    default:
      return article ? <MiniCard {...article} testId={testId} /> : <MiniPlaceholder />;
  }
});
