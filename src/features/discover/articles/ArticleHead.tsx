import { View } from 'react-native';
import { Color, Icon, Image, METRICS, moderateScale, Pressable, sheet, Skeleton, Text } from '@/components';
import { AmountKstamp } from '@/features/stamps/views/AmountKstamp';
import { transformText } from '@/languages/languageHelper';
import type { Language } from '@/languages/types';
import type { DiscoverArticle } from '@/store/slices/news';
import { APP_CODE_ARTICLE_READ } from '@/utils/constants';
import { datedLine, readingTimeOf, SEPARATOR, shortCount } from './wording';

type Props = {
  article: DiscoverArticle;
  lang: Language;
  kStamp: number;
  isCompletedMission: boolean;
  onPressLink: (address: string) => unknown;
};

function StampNote({ article, kStamp, isCompletedMission }: Omit<Props, 'lang' | 'onPressLink'>) {
  const isEarned = Boolean(article.isHasSubmitMission[APP_CODE_ARTICLE_READ]);
  return (
    <View testID="ArticleStampNote" style={styles.note}>
      <Text caption lg translate={false}>
        {isEarned ? 'Kamu sudah dapat' : 'Baca sampai selesai untuk dapat'}
      </Text>
      <AmountKstamp kStamp={kStamp} isExpired={isEarned || isCompletedMission} />
      {isEarned && (
        <Text caption lg translate={false}>
          dari artikel ini
        </Text>
      )}
    </View>
  );
}

export function ArticleHead({ article, lang, kStamp, isCompletedMission, onPressLink }: Props) {
  const views = transformText('article.text.total_view', lang, { view: shortCount(article.views) });
  return (
    <>
      <Text h3 bold translate={false} role="heading" selectable>
        {article.title[lang]}
      </Text>
      <View style={styles.meta}>
        {!!article.logo && (
          <Pressable name="ArticleProvider" spoken="spoken.publisher" onPress={() => onPressLink(article.website)}>
            <Image source={{ uri: article.logo }} style={styles.logo} />
          </Pressable>
        )}
        <View style={styles.words}>
          {!!article.authorName && (
            <Text bold translate={false} numberOfLines={1}>
              {article.authorName}
            </Text>
          )}
          <Text caption lg translate={false} numberOfLines={1} color={Color.grey75}>
            {article.author}
          </Text>
          <View style={styles.line}>
            <Text caption md translate={false} color={Color.grey75}>
              {datedLine(article, 'D MMM YYYY', lang, readingTimeOf(article, lang)) + SEPARATOR.trimEnd()}
            </Text>
            <View style={styles.views}>
              <Icon name="kv-password-show" size={moderateScale(14)} color={Color.grey75} />
              <Text caption md translate={false} color={Color.grey75}>
                {views}
              </Text>
            </View>
          </View>
        </View>
      </View>
      {kStamp > 0 && <StampNote article={article} kStamp={kStamp} isCompletedMission={isCompletedMission} />}
    </>
  );
}

const bars = (widths: `${number}%`[], height: number) =>
  widths.map((width, place) => <Skeleton key={place} width={width} height={moderateScale(height)} radius={6} />);

export const ArticleSkeleton = () => (
  <View testID="ArticleLoading" style={styles.waiting}>
    {bars(['80%', '60%', '40%'], 24)}
    {bars(['80%'], 16)}
    {bars(['60%', '80%', '90%', '40%'], 16)}
  </View>
);

const { xxxs, xxs, xs, s } = METRICS.gutter;

const styles = sheet({
  meta: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12), marginTop: s },
  logo: { width: moderateScale(40), height: moderateScale(40), borderRadius: moderateScale(20) },
  words: { flex: 1, gap: moderateScale(2) },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: xxs },
  views: { flexDirection: 'row', alignItems: 'center', gap: xxxs },
  note: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: xs,
    rowGap: xxxs,
    marginTop: s,
    marginBottom: xs,
    padding: xs,
    paddingHorizontal: moderateScale(12),
    borderRadius: moderateScale(10),
    backgroundColor: Color.skyBlue25,
  },
  waiting: { gap: moderateScale(12) },
});
