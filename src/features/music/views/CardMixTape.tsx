import { View } from 'react-native';
import { Color, FONTS, Image, METRICS, moderateScale, Pressable, sheet, Skeleton, Text } from '@/components';
import type { MixtapePlaylist, MixtapeSetting, MixtapeSong } from '@/store/slices/mixtape';
import { MixtapeSide } from './MixtapeSide';
import { PlayPause, type PlayControl } from './PlayPause';

type Props = {
  setting?: Partial<MixtapeSetting>;
  loading?: boolean;
  songList?: MixtapeSong[];
  /** The songs did not come; pressing play asks for them again. */
  error?: boolean;
  playlistSide?: string;
  urlImageKaset?: { uri?: string };
  changeSide?: (side: MixtapePlaylist) => unknown;
  /** Goes by the player's own state; the control only tells while the sound is loading. */
  handlePlayButton?: (control: PlayControl) => unknown;
  openTNXLink?: () => unknown;
  onPressKtainmentPlay?: () => unknown;
};

const TAPE = { width: moderateScale(156.71), height: moderateScale(70.94) };
const STRIP = moderateScale(21);
const TITLE_LINE = moderateScale(19);

function Placeholder() {
  return (
    <View testID="MixtapeWordsPlaceholder" style={styles.words}>
      <View style={styles.title}>
        <Skeleton width="100%" height={TITLE_LINE - 3} radius={6} />
        <Skeleton width="100%" height={TITLE_LINE - 3} radius={6} />
      </View>
      <View style={[styles.controls, styles.waiting]}>
        <Skeleton width={moderateScale(24)} height={moderateScale(24)} radius={6} />
        <Skeleton width={moderateScale(24)} height={moderateScale(24)} radius={6} />
      </View>
      <View style={styles.service}>
        <Skeleton circle width={moderateScale(16)} />
        <Skeleton width={moderateScale(50)} height={moderateScale(12)} radius={6} />
      </View>
    </View>
  );
}

export function CardMixTape({
  setting,
  loading = false,
  songList,
  error = false,
  playlistSide = 'A',
  urlImageKaset,
  changeSide,
  handlePlayButton,
  openTNXLink,
  onPressKtainmentPlay,
}: Props) {
  const playlist = setting?.playlist;
  const isBusy = loading || (!songList?.length && !error);
  const title = playlist?.find(side => side.playlistSide === playlistSide)?.playlistTitle;

  return (
    <View testID="CardMixTape">
      <View style={styles.card}>
        {playlist?.length && urlImageKaset?.uri ? (
          <Pressable spoken="spoken.play" onPress={() => onPressKtainmentPlay?.()} hitSlop={0} style={styles.tape}>
            <Image source={{ uri: urlImageKaset.uri }} style={styles.picture} />
            <View style={styles.strip} />
          </Pressable>
        ) : (
          <View style={styles.tape}>
            <Skeleton width="100%" height={TAPE.height + STRIP} />
          </View>
        )}
        {playlist?.length && !isBusy ? (
          <View style={styles.words}>
            <Text
              text="MIXTape.text.kTainmentTitle"
              params={{ title: title ? `"${title}"` : '' }}
              bold
              numberOfLines={2}
              style={[styles.title, styles.titleText]}
            />
            <View style={styles.controls}>
              <PlayPause loading={loading} isBusy={isBusy} onPress={control => handlePlayButton?.(control)} />
            </View>
            <Pressable onPress={() => openTNXLink?.()} style={styles.service}>
              <Image contentIcon source="kv-tunevo" style={styles.mark} />
              <Text translate={false} caption md color={Color.grey75}>
                Tunevo
              </Text>
            </Pressable>
          </View>
        ) : (
          <Placeholder />
        )}
      </View>
      <MixtapeSide playlist={playlist} playlistSide={playlistSide} loading={loading} changeSide={changeSide} />
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  card: {
    flexDirection: 'row',
    gap: moderateScale(12),
    padding: moderateScale(10),
    marginBottom: gutter.xxs,
    borderWidth: 1,
    borderColor: Color.grey25,
    borderRadius: moderateScale(14),
    backgroundColor: Color.white,
  },
  // On a narrow phone it leaves the title its room.
  tape: {
    flexShrink: 1,
    flexBasis: TAPE.width,
    overflow: 'hidden',
    alignSelf: 'flex-start',
    borderRadius: moderateScale(10),
  },
  picture: { width: '100%', aspectRatio: TAPE.width / TAPE.height },
  strip: { height: STRIP, backgroundColor: Color.grey25 },
  words: { flexGrow: 1, flexShrink: 0, flexBasis: moderateScale(124), gap: gutter.xs },
  title: { height: 2 * TITLE_LINE, justifyContent: 'space-between' },
  titleText: { fontSize: FONTS.size.XXS, lineHeight: TITLE_LINE },
  controls: {
    flexDirection: 'row',
    height: 44,
    overflow: 'hidden',
    borderRadius: moderateScale(10),
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(2),
  },
  waiting: { alignItems: 'center', justifyContent: 'space-around' },
  service: { flexDirection: 'row', alignItems: 'center', gap: gutter.xxxs },
  mark: { width: moderateScale(16), height: moderateScale(16) },
});
