import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Skeleton, Text } from '@/components';
import { AmountKstamp } from '@/features/stamps/views/AmountKstamp';
import type { MixtapePlaylist, MixtapeSetting, MixtapeSong } from '@/store/slices/mixtape';
import { percentOf, type Heard } from '../heard';
import { createWatched, useWatched, type Watched } from '../watched';
import { Equalizer } from './Equalizer';
import { MixtapeSide } from './MixtapeSide';
import { PlayPause, type PlayControl } from './PlayPause';
import { useMixtapeState } from '../mixtape/useMixtapeState';

type StripProps = {
  /** The share of the song that has played, from 0 to 1. */
  getProgress?: number;
  /** The progress of a song that plays, in place of `getProgress`. A tick then redraws the strip alone. */
  heard?: Watched<Heard>;
  language?: string;
  currentSong?: string;
  currentArtist?: string;
};

type Props = StripProps & {
  setting?: Partial<MixtapeSetting>;
  imgKaset?: { uri?: string };
  kStamp?: number;
  isCompletedMission?: boolean;
  loading?: boolean;
  loadingPlaylist?: boolean;
  songList?: MixtapeSong[];
  /** The songs did not come; pressing play asks for them again. */
  error?: boolean;
  playlistSide?: string;
  changeSide?: (side: MixtapePlaylist) => unknown;
  /** Goes by the player's own state; the control only tells while the sound is loading. */
  handlePlayButton?: (control: PlayControl) => unknown;
  openTNXLink?: () => unknown;
  onPressShare?: (index: number, title: string) => unknown;
};

const still = createWatched<Heard>({ position: 0, duration: 0 });

function NowPlaying({ getProgress = 0, heard, ...song }: StripProps) {
  const state = useMixtapeState();
  const ticked = useWatched(heard ?? still);
  return (
    <Equalizer
      {...song}
      data={Math.round(heard ? percentOf(ticked) : getProgress * 100)}
      isStop={state === 'stopped'}
      isPause={state === 'paused'}
      isPlaying={state === 'playing'}
    />
  );
}

export function MixtapePlayer({
  setting,
  imgKaset,
  kStamp = 0,
  isCompletedMission = false,
  loading = false,
  loadingPlaylist = false,
  songList,
  error = false,
  playlistSide = 'A',
  changeSide,
  handlePlayButton,
  openTNXLink,
  onPressShare,
  ...strip
}: Props) {
  const hasControls = Boolean(songList?.length) || error;
  return (
    <View testID="MixtapePlayer" style={styles.panel}>
      <View style={styles.picture}>
        {setting?.playlist?.length ? (
          <Image source={{ uri: imgKaset?.uri }} style={styles.tape} />
        ) : (
          <Skeleton width="100%" height={TAPE_HEIGHT} radius={0} />
        )}
        {kStamp > 0 && (
          <View style={styles.chip}>
            <AmountKstamp kStamp={kStamp} isExpired={isCompletedMission} />
          </View>
        )}
      </View>

      <View style={styles.strip}>
        {loadingPlaylist ? <Skeleton width="100%" height={5} radius={0} /> : <NowPlaying {...strip} />}
      </View>

      <View style={styles.controls}>
        {hasControls ? (
          <>
            <Pressable onPress={() => openTNXLink?.()} hitSlop={0} style={styles.credit}>
              <Text text="MIXTape.text.poweredBy" caption md color={Color.grey75} />
              <Image contentIcon source="kv-tunevo" style={styles.mark} />
            </Pressable>
            <View style={styles.pair}>
              <PlayPause
                loading={loading}
                isBusy={loading}
                onPress={control => handlePlayButton?.(control)}
                names={{ pause: 'Pausebtn', play: 'Playbtn' }}
              />
            </View>
          </>
        ) : (
          <>
            <View style={styles.credit}>
              <Skeleton width={moderateScale(110)} height={moderateScale(16)} radius={6} />
            </View>
            <View style={[styles.pair, styles.credit]}>
              <Skeleton width={moderateScale(28)} height={moderateScale(28)} />
              <Skeleton width={moderateScale(28)} height={moderateScale(28)} />
            </View>
          </>
        )}
      </View>

      <View style={styles.sides}>
        <MixtapeSide
          isShowShare
          playlist={setting?.playlist}
          playlistSide={playlistSide}
          loading={loading}
          changeSide={changeSide}
          onPressShare={onPressShare}
        />
      </View>
    </View>
  );
}

const TAPE_HEIGHT = 134;
const { gutter } = METRICS;

const styles = sheet({
  panel: { width: '100%', backgroundColor: Color.white, ...METRICS.dynamicShadow(3) },
  picture: { backgroundColor: Color.grey15 },
  tape: { width: '100%', height: TAPE_HEIGHT },
  chip: { position: 'absolute', top: gutter.xs, right: gutter.xs },
  strip: { height: moderateScale(40), backgroundColor: Color.grey25 },
  controls: { flexDirection: 'row', minHeight: 52, backgroundColor: Color.white, ...METRICS.dynamicShadow(2) },
  credit: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: gutter.xs },
  mark: { width: moderateScale(16), height: moderateScale(16) },
  pair: { flex: 1, flexDirection: 'row', borderLeftWidth: 1, borderColor: Color.grey25 },
  sides: { paddingHorizontal: gutter.s, paddingVertical: gutter.xxs },
});
