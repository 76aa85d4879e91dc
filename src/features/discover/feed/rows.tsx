import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Lost, METRICS, moderateScale, ScrollView, sheet, ViewSection, type LoadState } from '@/components';
import type { FeedSection } from '@/features/hosts/sections';
import { useAppSelector, useLanguage } from '@/store/hooks';
import type { Comic } from '@/store/slices/comic';
import {
  APP_CODE_ARTICLE_READ,
  APP_CODE_COMIC_RATING,
  CARDING_TYPE_LARGE,
  CARDING_TYPE_SMALL,
  DISCOVER_TYPE_ANAK_KELVO,
} from '@/utils/constants';
import { useMission } from '../missions';
import { CardComicVariant } from '../views/CardComicVariant';
import { CardVXQVariant } from '../views/CardVXQVariant';
import type { FeedPresses } from './presses';

type Props = { section: FeedSection; position: number; presses: FeedPresses };

export type FeedLoad = LoadState & { isRunning: boolean };

const SHOWN = 5;
const PLACEHOLDERS = 6;

function Heading({ section, position, presses }: Props) {
  const language = useLanguage();
  return (
    <ViewSection
      isShowAction
      title={section.sectionName[language]}
      isNew={section.isNew}
      sectionPrefix={String(position)}
      onPress={() => presses.onPressSection(section)}
      style={styles.header}
    />
  );
}

function Row({ children, ...props }: Props & { children: ReactNode }) {
  return (
    <>
      <Heading {...props} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {children}
      </ScrollView>
    </>
  );
}

function LostRow({ onRetry, ...props }: Props & { onRetry: () => unknown }) {
  return (
    <>
      <Heading {...props} />
      <Lost onRetry={onRetry} />
    </>
  );
}

const comicVariants: Record<string, 'default' | 'thumbnail' | undefined> = {
  [CARDING_TYPE_SMALL]: 'default',
  [CARDING_TYPE_LARGE]: 'thumbnail',
};

export function ComicRow({ load, ...props }: Props & { load: LoadState }) {
  const language = useLanguage();
  const comics = useAppSelector(state => state.comic.comic_discover.list);
  const { amount, isCompleted } = useMission(APP_CODE_COMIC_RATING);
  if (load.isLost) return <LostRow {...props} onRetry={load.reload} />;
  if (comics.length === 0 && !load.isLoading) return null;

  const variant = comicVariants[props.section.cardingType] ?? 'circle';
  const shown: Partial<Comic>[] = comics.length > 0 ? comics.slice(0, SHOWN) : Array(PLACEHOLDERS).fill({});
  return (
    <Row {...props}>
      {shown.map((comic, index) => (
        <CardComicVariant
          key={index}
          isDiscover
          data={comic}
          lang={language}
          variant={variant}
          kStamp={amount}
          isCompletedMission={isCompleted || comic.isHasSubmitMission?.[APP_CODE_COMIC_RATING]}
          testId={`Discovercomic-0-${index}`}
          onPress={props.presses.onPressComic}
          onPressCompany={props.presses.onPressComicCompany}
        />
      ))}
    </Row>
  );
}

export function ArticleRow({ load, ...props }: Props & { load: FeedLoad }) {
  const { section, position, presses } = props;
  const language = useLanguage();
  const { amount, isCompleted } = useMission(APP_CODE_ARTICLE_READ);
  const isLarge = section.cardingType === CARDING_TYPE_LARGE;
  const isComing = section.isAwaited && load.isRunning;
  if (section.isLost || (section.isAwaited && !isComing)) return <LostRow {...props} onRetry={load.reload} />;
  const shown = isComing ? Array<undefined>(PLACEHOLDERS).fill(undefined) : section.listArticles?.slice(0, SHOWN);
  if (!shown?.length) return null;

  return (
    <Row {...props}>
      {shown.map((article, index) => (
        <View key={article?.id ?? index} style={isLarge && styles.large}>
          <CardVXQVariant
            isDiscover
            data={article}
            lang={language}
            variant={isLarge ? 'full_primary' : 'mini'}
            kStamp={amount}
            isCompletedMission={isCompleted || article?.isHasSubmitMission[APP_CODE_ARTICLE_READ]}
            isHideDesc={section.discoverType === DISCOVER_TYPE_ANAK_KELVO}
            testId={`Discovernews-${position}-${index}`}
            onPress={presses.onPressArticle}
            onPressBrand={presses.onPressBrand}
          />
        </View>
      ))}
    </Row>
  );
}

const { xs, s, m } = METRICS.gutter;

const styles = sheet({
  header: { marginTop: s },
  row: { gap: moderateScale(12), paddingHorizontal: m, paddingTop: moderateScale(2), paddingBottom: xs },
  large: { width: METRICS.window.width - 2 * m },
});
