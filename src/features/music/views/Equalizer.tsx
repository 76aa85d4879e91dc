import { useEffect, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { Color, FONTS, METRICS, moderateScale, sheet, Text } from '@/components';

type Props = {
  /** The share of the song that has played, in percent. */
  data?: number;
  isStop?: boolean;
  isPause?: boolean;
  isPlaying?: boolean;
  language?: string;
  currentSong?: string;
  currentArtist?: string;
};

const STEP_MS = 1000;

export function Equalizer({
  data = 0,
  isStop = false,
  isPause = false,
  language = 'id',
  currentSong = '',
  currentArtist = '',
}: Props) {
  const [fill] = useState(() => new Animated.Value(0));
  const drawn = useRef<{ song: string; artist: string }>(undefined);

  // After every drawing but the first, so that a progress that changes each second moves without a stop.
  useEffect(() => {
    const before = drawn.current;
    drawn.current = { song: currentSong, artist: currentArtist };
    if (!before) return;
    const isNextSong = before.song !== currentSong && before.artist !== currentArtist;
    if (isStop || isPause || isNextSong) fill.stopAnimation();
    else
      Animated.timing(fill, { toValue: data, duration: STEP_MS, useNativeDriver: false, isInteraction: false }).start();
  });

  const isIdle = isStop || isPause || (!currentSong && !currentArtist);
  const invitation = language === 'id' ? 'Mainkan Sekarang' : 'Play Now';
  const width = fill.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'], extrapolate: 'clamp' });

  return (
    <View testID="NowPlaying" style={styles.strip}>
      <View style={styles.track}>
        <Animated.View testID="EqualizerFill" style={[styles.fill, { width }]} />
      </View>
      <Text translate={false} numberOfLines={1} color={Color.grey100} style={styles.title}>
        {isIdle ? invitation : `${currentSong} - ${currentArtist}`}
      </Text>
    </View>
  );
}

const HEIGHT = moderateScale(5);

const styles = sheet({
  strip: { flex: 1 },
  track: { height: HEIGHT, backgroundColor: Color.grey75 },
  fill: { height: HEIGHT, backgroundColor: Color.freshOrange100 },
  title: {
    flex: 1,
    textAlign: 'center',
    textAlignVertical: 'center',
    fontSize: FONTS.size.XXXS,
    lineHeight: moderateScale(34),
    paddingHorizontal: METRICS.gutter.s,
  },
});
