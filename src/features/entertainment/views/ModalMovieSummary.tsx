/*
 * Shows the details of one film in a bottom sheet: cover, title, duration, showing date, partner
 * and an HTML summary. The caller owns both the film and the visible flag, and the sheet only asks
 * to be closed through onCloseModal. The header sits outside the scroll view, so the close icon
 * stays in reach however long the summary is.
 */
import { View } from 'react-native';
import {
  BottomSheet,
  Color,
  FONTS,
  Html,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Overlay,
  ScrollView,
  sheet,
  Text,
} from '@/components';
import type { Movie } from '@/store/slices/movie';
import { Partner } from '../movies/parts';

type Props = {
  visible?: boolean;
  /**
   * Independent of visible. With visible true and no film, the overlay opens without the sheet and
   * its close icon, so set the film no later than the flag.
   */
  selectedMovie?: Movie | null;
  onCloseModal?: () => unknown;
  onPressCompany?: (movie: Movie) => unknown;
};

export function ModalMovieSummary({ visible = false, selectedMovie: movie, onCloseModal, onPressCompany }: Props) {
  // Shared by the close icon and the overlay's own close request. It does nothing when
  // onCloseModal is missing, and it drops the handler's result.
  const close = () => void onCloseModal?.();
  return (
    <Overlay visible={visible} animation="fade" testID="MovieSummary" onRequestClose={close}>
      {movie ? (
        <BottomSheet>
          <View style={styles.header}>
            <Text lg bold role="heading" text="title.aboutMovie" />
            <Icon name="kv-close" size={moderateScale(24)} objectId="MovieSummaryClose" onPress={close} />
          </View>
          <ScrollView bounces={false} contentContainerStyle={styles.content}>
            <View style={styles.top}>
              <Image source={{ uri: movie.movieCover }} style={styles.cover} />
              <View style={styles.facts}>
                <Text md bold translate={false} numberOfLines={2}>
                  {movie.title}
                </Text>
                <Text
                  caption
                  lg
                  color={Color.grey75}
                  text="movie.genreDuration"
                  params={{ duration: movie.duration }}
                />
                <View style={styles.date}>
                  <Text caption lg color={Color.grey75} text="movie.showingDate" />
                  <Text caption lg bold translate={false}>
                    {movie.showDate}
                  </Text>
                </View>
                <View style={styles.partner}>
                  <Partner movie={movie} onPress={() => onPressCompany?.(movie)} />
                </View>
              </View>
            </View>
            <Html selectable allowFontScaling html={movie.summary} baseStyle={styles.summary} tagsStyles={tags} />
          </ScrollView>
        </BottomSheet>
      ) : null}
    </Overlay>
  );
}

const { gutter } = METRICS;

/**
 * Styles for single tags inside the summary, on top of baseStyle. The const assertion keeps
 * 'center' a literal type; as a plain string it would not fit the text style's textAlign.
 */
const tags = {
  i: { fontFamily: FONTS.type.italic },
  h1: { fontSize: FONTS.size.L },
  h2: { fontSize: FONTS.size.M },
  h3: { fontSize: FONTS.size.S },
  figcaption: { fontSize: FONTS.size.XXS, textAlign: 'center' },
} as const;

/**
 * The facts column stretches to at least the cover's height of 140 units, and the partner's
 * automatic top margin pushes it to the bottom of that column. When the facts are taller, the
 * margin shrinks to nothing. The cover's grey background fills its place until the picture is
 * drawn.
 */
const styles = sheet({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: moderateScale(20),
    paddingBottom: gutter.xs,
  },
  content: { gap: gutter.xs, paddingHorizontal: moderateScale(20) },
  top: { flexDirection: 'row', gap: moderateScale(14) },
  cover: {
    width: moderateScale(104),
    height: moderateScale(140),
    borderRadius: moderateScale(10),
    backgroundColor: Color.grey25,
  },
  facts: { flex: 1, gap: gutter.xxs },
  date: { flexDirection: 'row', flexWrap: 'wrap' },
  partner: { marginTop: 'auto' },
  summary: { fontSize: FONTS.size.XS, lineHeight: moderateScale(20), color: Color.grey75 },
});
