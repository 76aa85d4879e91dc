import { View } from 'react-native';
import { Button, Color, Image, Lost, METRICS, moderateScale, sheet, Skeleton, Text } from '@/components';
import type { Comic, SelectedComic } from '@/store/slices/comic';
import { APP_CODE_COMIC_RATING, APP_CODE_COMIC_READ } from '@/utils/constants';
import { useMission } from '../../missions';
import { ComicTags, Publisher } from '../cards/parts';
import { Counters } from './Counters';
import { RatingNote, ReadingNote } from './StampNotes';

interface Props {
  comic: SelectedComic;
  isGuest: boolean;
  onRetry?: () => unknown;
  onPressRating: () => unknown;
  onPressCompany: () => unknown;
  onContinue: () => unknown;
}

/** All that stands above the chapters. */
export function ComicIntro({ comic, isGuest, onRetry, onPressRating, onPressCompany, onContinue }: Props) {
  const rating = useMission(APP_CODE_COMIC_RATING);
  const reading = useMission(APP_CODE_COMIC_READ);
  const count = comic.chapters?.length;

  return (
    <View style={styles.intro}>
      <View style={styles.top}>
        <Image source={{ uri: comic.image }} style={styles.cover} />
        <View style={styles.facts}>
          <Text lg bold role="heading" translate={false} numberOfLines={1}>
            {comic.title}
          </Text>
          <Publisher data={comic as Comic} onPress={onPressCompany} />
          <ComicTags tags={comic.tags} />
        </View>
      </View>
      <Counters comic={comic} onPressRating={onPressRating} />
      <View style={styles.buttons}>
        {count === undefined && !onRetry && <Skeleton width="100%" height={BUTTON_HEIGHT} radius={BUTTON_HEIGHT / 2} />}
        {count !== undefined && (
          <Button
            name="ComicContinueBtn"
            title="comic_preview.button.continue_read"
            titleParams={{ eps: count }}
            rightIcon="kv-forward"
            isRightContentIcon
            rightIconSize={20}
            disabled={count === 0}
            onPress={onContinue}
            style={styles.button}
          />
        )}
        {(isGuest || !comic.is_rating) && (
          <Button
            transparent
            name="ComicRateBtn"
            title="comic_preview.button.give_rating"
            onPress={onPressRating}
            style={styles.button}
          />
        )}
        <RatingNote {...rating} hasEarned={Boolean(comic.isHasSubmitMission?.[APP_CODE_COMIC_RATING])} />
      </View>
      <View style={styles.words}>
        <Text md bold role="heading" text="comic_preview.text.synopsis" />
        <Text translate={false} color={Color.grey75} style={styles.desc}>
          {comic.desc}
        </Text>
      </View>
      <View style={styles.words}>
        {count === undefined && (onRetry ? <Lost onRetry={onRetry} /> : <ChaptersSkeleton />)}
        {count !== undefined && (
          <Text md bold role="heading" text="comic_preview.text.episode" params={{ eps: count }} />
        )}
        {!!count && <ReadingNote {...reading} />}
      </View>
    </View>
  );
}

const ChaptersSkeleton = () => (
  <View testID="ComicChaptersPlaceholder" style={styles.buttons}>
    <Skeleton width="40%" height={moderateScale(20)} radius={6} />
    <Skeleton width="100%" height={BUTTON_HEIGHT} radius={moderateScale(12)} />
    <Skeleton width="100%" height={BUTTON_HEIGHT} radius={moderateScale(12)} />
  </View>
);

export const IntroSkeleton = () => (
  <View testID="ComicPreviewPlaceholder" style={styles.intro}>
    <View style={styles.top}>
      <Skeleton width={COVER.width} height={COVER.height} />
      <View style={styles.facts}>
        <Skeleton width="80%" height={moderateScale(24)} radius={6} />
        <Skeleton width="50%" height={moderateScale(16)} radius={6} />
        <Skeleton width="60%" height={moderateScale(18)} radius={6} />
      </View>
    </View>
    <Skeleton width="100%" height={moderateScale(72)} radius={moderateScale(16)} />
    <Skeleton width="100%" height={BUTTON_HEIGHT} radius={BUTTON_HEIGHT / 2} />
    <Skeleton width="100%" height={moderateScale(120)} />
  </View>
);

const { gutter } = METRICS;
const BUTTON_HEIGHT = moderateScale(48);
const COVER = { width: moderateScale(111), height: moderateScale(148.6) };

const styles = sheet({
  intro: { gap: gutter.s, padding: gutter.s, paddingBottom: gutter.xs },
  top: { flexDirection: 'row', gap: moderateScale(14) },
  cover: { ...COVER, borderRadius: moderateScale(10), backgroundColor: Color.grey25 },
  facts: { flex: 1, alignItems: 'flex-start', justifyContent: 'center', gap: gutter.xs },
  buttons: { gap: gutter.xs },
  button: { height: BUTTON_HEIGHT },
  words: { gap: gutter.xxs },
  desc: { lineHeight: moderateScale(21) },
});
