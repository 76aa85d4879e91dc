import { View, type StyleProp, type TextStyle } from 'react-native';
import {
  Color,
  FONTS,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Skeleton,
  Text,
  type PressableProps,
} from '@/components';
import { AmountKstamp } from '@/features/stamps/views/AmountKstamp';
import type { Language } from '@/languages/types';
import type { DiscoverArticle } from '@/store/slices/news';
import { excerptOf, shortCount } from '../../articles/wording';

export type ArticlePress = (article: DiscoverArticle) => unknown;

/** What every layout of an article's card takes. */
export type ArticleLayout = {
  article: DiscoverArticle;
  lang: Language;
  kStamp: number;
  isCompletedMission: boolean;
  onPress?: ArticlePress;
  onPressBrand?: ArticlePress;
};

type Mission = Pick<ArticleLayout, 'kStamp' | 'isCompletedMission'>;

export const StampChip = ({ kStamp, isCompletedMission }: Mission) =>
  kStamp > 0 && <AmountKstamp kStamp={kStamp} isExpired={isCompletedMission} />;

type ProviderProps = Pick<ArticleLayout, 'article' | 'onPressBrand'>;

/** For the card around `Provider`. */
export const providerLink = ({ article, onPressBrand }: ProviderProps): PressableProps['inner'] =>
  onPressBrand && { spoken: 'spoken.publisher', onPress: () => onPressBrand(article) };

export function Provider({ article, onPressBrand }: ProviderProps) {
  return (
    <Pressable onPress={() => onPressBrand?.(article)} style={styles.provider}>
      {!!article.logo && <Image source={{ uri: article.logo }} style={styles.logo} />}
      <Text caption md translate={false} numberOfLines={1} style={styles.shrinking}>
        {article.author || article.type}
      </Text>
    </Pressable>
  );
}

export const Info = ({ children }: { children: string }) => (
  <Text caption md translate={false} numberOfLines={1} color={Color.grey75} style={styles.info}>
    {children}
  </Text>
);

type TitleProps = Pick<ArticleLayout, 'article' | 'lang'> & { style?: StyleProp<TextStyle> };

export const Title = ({ article, lang, style }: TitleProps) => (
  <Text bold translate={false} numberOfLines={2} style={[styles.title, style]}>
    {article.title[lang]}
  </Text>
);

export const ViewBadge = ({ article }: Pick<ArticleLayout, 'article'>) => (
  <View style={styles.badge}>
    <Icon name="kv-password-show" size={moderateScale(12)} color={Color.white} />
    <Text caption sm translate={false} color={Color.white}>
      {`${shortCount(article.views)} views`}
    </Text>
  </View>
);

type ExcerptProps = Pick<ArticleLayout, 'article' | 'lang'> & { lines: 2 | 3; keepsHeight?: boolean };

export function Excerpt({ article, lang, lines, keepsHeight }: ExcerptProps) {
  const words = excerptOf(article.content[lang]);
  if (!words) return null;
  return (
    <Text
      caption
      lg
      translate={false}
      numberOfLines={lines}
      color={Color.grey75}
      style={[styles.excerpt, keepsHeight && { minHeight: lines * EXCERPT_LINE }]}
    >
      {words}
    </Text>
  );
}

export const ProviderPlaceholder = () => (
  <View style={styles.provider}>
    <Skeleton circle width={moderateScale(16)} />
    <Skeleton width={moderateScale(72)} height={moderateScale(12)} radius={4} />
  </View>
);

export const LinePlaceholder = ({ width = '100%' }: { width?: `${number}%` }) => (
  <Skeleton width={width} height={moderateScale(14)} radius={4} />
);

export const TITLE_LINE = moderateScale(18);
const EXCERPT_LINE = moderateScale(17);
const { xxxs, xxs } = METRICS.gutter;

const styles = sheet({
  provider: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: xxs },
  logo: { width: moderateScale(16), height: moderateScale(16), borderRadius: moderateScale(8) },
  shrinking: { flexShrink: 1 },
  info: { flexShrink: 0 },
  title: { fontSize: FONTS.size.S, lineHeight: TITLE_LINE },
  excerpt: { lineHeight: EXCERPT_LINE },
  badge: {
    position: 'absolute',
    top: xxs,
    left: xxs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: xxxs,
    paddingVertical: moderateScale(2),
    paddingHorizontal: xxs,
    borderRadius: moderateScale(10),
    backgroundColor: Color.transparentGrey70,
  },
});
