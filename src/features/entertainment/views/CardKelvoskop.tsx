import { View } from 'react-native';
import { Color, Icon, Image, METRICS, moderateScale, Pressable, ScrollView, sheet, Skeleton, Text } from '@/components';
import type { Movie } from '@/store/slices/movie';
import { removeTagsHTML } from '@/utils/html';
import { Partner } from '../movies/parts';
import { isMovie } from '../movies/records';
import { CardItemVideo } from './CardItemVideo';

type OnPress = (movie: Movie) => unknown;

type Props = {
  nowPlayingData?: Movie | [] | null;
  comingSoonData?: Movie[];
  nowPlayingText?: string;
  comingSoonText?: string;
  visibleComingSoon?: boolean;
  onPress?: OnPress;
  onPressShare?: () => unknown;
  onPressCompany?: OnPress;
  onPressComingSoon?: OnPress;
};

type NowPlayingProps = Pick<Props, 'nowPlayingText' | 'onPress' | 'onPressShare' | 'onPressCompany'> & { movie: Movie };

function NowPlaying({ movie, nowPlayingText, onPress, onPressShare, onPressCompany }: NowPlayingProps) {
  return (
    <>
      <View style={styles.header}>
        <Text bold translate={false} numberOfLines={1}>
          {nowPlayingText}
        </Text>
        <Icon name="kv-3-dots" size={moderateScale(24)} objectId="MovieShare" onPress={() => onPressShare?.()} />
      </View>
      <Pressable name="MovieNowPlaying" onPress={() => onPress?.(movie)} style={styles.cover}>
        <Image source={{ uri: movie.movieCoverFirst }} style={styles.picture} />
        <View style={styles.play}>
          <Image contentIcon source="kv-play" style={styles.playIcon} />
        </View>
        <View style={styles.duration}>
          <Text
            caption
            sm
            bold
            color={Color.white}
            text="kelvoskop.text.duration"
            params={{ minutes: movie.duration }}
          />
        </View>
      </Pressable>
      <Text md bold translate={false} numberOfLines={1}>
        {movie.title}
      </Text>
      <Text caption lg translate={false} numberOfLines={2} color={Color.grey75}>
        {removeTagsHTML(movie.summary)}
      </Text>
      <Partner movie={movie} onPress={() => onPressCompany?.(movie)} />
    </>
  );
}

export function CardKelvoskop({ nowPlayingData, comingSoonData = [], visibleComingSoon = true, ...props }: Props) {
  const isPlaying = isMovie(nowPlayingData);
  if (!isPlaying && comingSoonData.length === 0) {
    return (
      <View testID="CardKelvoskopPlaceholder" style={[styles.card, styles.loading]}>
        <Skeleton width={moderateScale(104)} height={moderateScale(140)} />
        <View style={styles.lines}>
          <Skeleton width="90%" height={moderateScale(20)} radius={6} />
          <Skeleton width="60%" height={moderateScale(16)} radius={6} />
          <Skeleton width="100%" height={moderateScale(48)} radius={6} />
        </View>
      </View>
    );
  }
  return (
    <View testID="CardKelvoskop" style={styles.card}>
      {isPlaying && <NowPlaying {...props} movie={nowPlayingData} />}
      {visibleComingSoon && comingSoonData.length > 0 && (
        <View style={styles.announced}>
          <Text bold translate={false} numberOfLines={1}>
            {props.comingSoonText}
          </Text>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.toEdges}
            contentContainerStyle={styles.row}
          >
            {comingSoonData.map((movie, index) => (
              <CardItemVideo
                key={movie.id}
                isComingSoon
                title={movie.title}
                day={movie.showDateDay}
                month={movie.showDateMonth}
                image={movie.movieCover}
                companyIcon={movie.companyIcon}
                companyName={movie.companyName}
                isLast={index === comingSoonData.length - 1}
                onPress={() => props.onPressComingSoon?.(movie)}
                onPressCompany={() => props.onPressCompany?.(movie)}
              />
            ))}
          </ScrollView>
        </View>
      )}
    </View>
  );
}

const { gutter, window } = METRICS;
const PADDING = moderateScale(14);
const COVER_WIDTH = window.width - 2 * (gutter.m + PADDING);

const styles = sheet({
  card: {
    gap: gutter.xs,
    marginHorizontal: gutter.m,
    padding: PADDING,
    borderRadius: moderateScale(16),
    backgroundColor: Color.white,
  },
  loading: { flexDirection: 'row', gap: moderateScale(12) },
  lines: { flex: 1, gap: gutter.xs },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    height: (COVER_WIDTH * 9) / 16,
    borderRadius: moderateScale(12),
  },
  picture: { position: 'absolute', width: '100%', height: '100%', backgroundColor: Color.grey25 },
  play: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(56),
    height: moderateScale(56),
    borderRadius: moderateScale(28),
    backgroundColor: Color.darkTransparent50,
  },
  playIcon: { width: moderateScale(28), height: moderateScale(28) },
  duration: {
    position: 'absolute',
    right: gutter.xs,
    bottom: gutter.xs,
    paddingVertical: moderateScale(3),
    paddingHorizontal: gutter.xs,
    borderRadius: gutter.xxs,
    backgroundColor: Color.darkTransparent75,
  },
  announced: { gap: gutter.xs, marginTop: gutter.xs },
  toEdges: { marginHorizontal: -PADDING },
  row: { paddingHorizontal: PADDING },
});
