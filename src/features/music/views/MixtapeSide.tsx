import { View } from 'react-native';
import { Color, FONTS, Icon, METRICS, moderateScale, Pressable, sheet, Skeleton, Text } from '@/components';
import type { MixtapePlaylist } from '@/store/slices/mixtape';
import { useMixtapeState } from '../mixtape/useMixtapeState';

type Props = {
  playlist?: MixtapePlaylist[];
  playlistSide?: string;
  loading?: boolean;
  isShowShare?: boolean;
  changeSide?: (side: MixtapePlaylist) => unknown;
  onPressShare?: (index: number, title: string) => unknown;
};

const SQUARE = moderateScale(48);

const Placeholder = () => (
  <View style={styles.row}>
    <Skeleton width={SQUARE} height={SQUARE} />
    <View style={styles.placeholderLines}>
      <Skeleton width={moderateScale(70)} height={moderateScale(15)} radius={6} />
      <Skeleton width={moderateScale(150)} height={moderateScale(15)} radius={6} />
    </View>
  </View>
);

export function MixtapeSide({
  playlist,
  playlistSide = 'A',
  loading = false,
  isShowShare = false,
  changeSide,
  onPressShare,
}: Props) {
  const isPlaying = useMixtapeState() === 'playing';
  if (!playlist?.length) {
    return (
      <View testID="MixtapeSidePlaceholder">
        <Placeholder />
        <Placeholder />
      </View>
    );
  }

  return (
    <View>
      {playlist.map((side, index) => {
        const isCurrent = side.playlistSide === playlistSide;
        const isLit = isCurrent && !loading;
        const ink = isLit ? Color.white : Color.black;
        return (
          // The share control stands beside the row's own, since it also answers while that is disabled.
          <View key={index} style={[styles.row, index > 0 && styles.divided]}>
            <Pressable
              name={`Play${side.playlistSide}btn`}
              aria-selected={isCurrent}
              disabled={isCurrent && (loading || isPlaying)}
              onPress={() => changeSide?.(side)}
              hitSlop={0}
              style={({ pressed }) => [styles.side, pressed && styles.pressed]}
            >
              <View style={[styles.square, isLit && styles.lit]}>
                <Text text="MIXTape.text.side" color={ink} style={styles.label} />
                <Text translate={false} bold color={ink} style={styles.letter}>
                  {side.playlistSide}
                </Text>
              </View>
              <View style={styles.words}>
                <Text translate={false} bold numberOfLines={1} color={Color.black}>
                  {side.playlistTitle}
                </Text>
                <Text translate={false} caption md numberOfLines={1} color={Color.grey75}>
                  {side.playlistSubtitle}
                </Text>
              </View>
            </Pressable>
            {isShowShare && (
              <Pressable
                name={`Share${side.playlistSide}btn`}
                spoken="button.share"
                onPress={() => onPressShare?.(index, side.playlistTitle)}
                style={({ pressed }) => [styles.share, pressed && styles.pressed]}
              >
                <Icon name="kv-3-dots" size={moderateScale(24)} color={Color.grey75} />
              </Pressable>
            )}
          </View>
        );
      })}
    </View>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: gutter.xs, paddingVertical: moderateScale(10) },
  divided: { borderTopWidth: 1, borderColor: Color.grey15 },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: moderateScale(12) },
  square: {
    width: SQUARE,
    height: SQUARE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(10),
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(3),
  },
  lit: { backgroundColor: Color.freshOrange100 },
  label: { fontSize: FONTS.size.XXXXS, lineHeight: moderateScale(13) },
  letter: { fontSize: FONTS.size.L, lineHeight: moderateScale(21) },
  words: { flex: 1, gap: gutter.xxxs },
  share: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  placeholderLines: { gap: gutter.xs, marginLeft: gutter.xxxs },
});
