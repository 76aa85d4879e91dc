import type { ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';
import {
  Color,
  Image,
  METRICS,
  moderateScale,
  Pressable,
  sheet,
  Text,
  type ContentIconKey,
  type Style,
} from '@/components';
import type { TextKey } from '@/languages/types';
import { convertSecondToDurationTime } from '@/utils/durations';
import { percentOf, type Heard } from '../heard';
import { useWatched, type Watched } from '../watched';

type Press = () => unknown;

export function PodcastThumbnail({ image = '' }: { image?: string }) {
  return (
    <View style={styles.thumbnail}>
      <Image source={{ uri: image }} style={styles.picture} />
    </View>
  );
}

type InfoControlProps = { name: string; icon: ContentIconKey; spoken: TextKey; onPress?: Press };

/** On the card that is shared there is nothing to press. */
function InfoControl({ name, icon, spoken, onPress }: InfoControlProps) {
  const picture = <Image contentIcon source={icon} style={styles.small} />;
  if (!onPress) return picture;
  return (
    <Pressable name={name} spoken={spoken} onPress={() => onPress()} style={({ pressed }) => pressed && styles.pressed}>
      {picture}
    </Pressable>
  );
}

type InfoProps = {
  title?: string;
  authorName?: string;
  isLoved?: boolean;
  onPressLove?: Press;
  onPressShare?: Press;
};

export function PodcastInfo({ title = '', authorName = '', isLoved = false, onPressLove, onPressShare }: InfoProps) {
  return (
    <View testID="PodcastInfo" style={styles.info}>
      <Text translate={false} h3 bold numberOfLines={2}>
        {title}
      </Text>
      <View style={styles.author}>
        <Text translate={false} numberOfLines={1} color={Color.grey75} style={styles.grow}>
          {authorName}
        </Text>
        <InfoControl
          name={isLoved ? 'CancelFavPodcast' : 'FavPodcast'}
          icon={isLoved ? 'kv-love-active' : 'kv-love-inactive'}
          spoken={isLoved ? 'spoken.unlike' : 'spoken.like'}
          onPress={onPressLove}
        />
        <InfoControl name="SharePodcast" icon="kv-share" spoken="button.share" onPress={onPressShare} />
      </View>
    </View>
  );
}

export type ProgressbarProps = {
  /** In percent. */
  value?: number;
  withTimecounter?: boolean;
  timeCounterStart?: string;
  timeCounterEnd?: string;
};

const Counter = ({ children }: { children: string }) => (
  <Text translate={false} caption md color={Color.grey75}>
    {children}
  </Text>
);

export function PodcastProgressbar({
  value = 0,
  withTimecounter = true,
  timeCounterStart = '00:00',
  timeCounterEnd = '00:00',
}: ProgressbarProps) {
  return (
    <View>
      <View
        accessible
        role="progressbar"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(value)}
        style={styles.track}
      >
        <View style={[styles.fill, { width: `${Math.min(Math.max(value, 0), 100)}%` }]} />
      </View>
      {withTimecounter && (
        <View testID="PodcastCounters" style={styles.counters}>
          <Counter>{timeCounterStart}</Counter>
          <Counter>{timeCounterEnd}</Counter>
        </View>
      )}
    </View>
  );
}

/** Moves by itself, so that a tick redraws nothing else. */
export function LiveProgressbar({ heard, ...rest }: ProgressbarProps & { heard: Watched<Heard> }) {
  const current = useWatched(heard);
  return (
    <PodcastProgressbar
      {...rest}
      value={percentOf(current)}
      timeCounterStart={convertSecondToDurationTime(current.position)}
    />
  );
}

export function Spinner({ size, large = false }: { size: number; large?: boolean }) {
  return (
    <View testID="PodcastBuffering" style={[styles.badge, { width: size, height: size, borderRadius: size / 2 }]}>
      <ActivityIndicator color={Color.white} size={large ? 'large' : 'small'} />
    </View>
  );
}

type ControlProps = {
  play?: boolean;
  buffering?: boolean;
  onPressBackward?: Press;
  onPressPrevious?: Press;
  onPressPlay?: Press;
  onPressNext?: Press;
  onPressForward?: Press;
};

type IconControlProps = InfoControlProps & { size?: number; isNameless?: boolean };

function IconControl({ icon, name, spoken, size = SMALL, isNameless, onPress }: IconControlProps): ReactNode {
  return (
    <Pressable
      name={name}
      spoken={spoken}
      {...(isNameless && { testID: undefined })}
      onPress={() => onPress?.()}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Image contentIcon source={icon} style={{ width: size, height: size }} />
    </Pressable>
  );
}

export function PodcastControl({ play = false, buffering = false, ...press }: ControlProps) {
  return (
    <View style={styles.controls}>
      <IconControl
        isNameless
        icon="kv-podcast-backward"
        name="PodcastBackwardBtn"
        spoken="spoken.back10"
        onPress={press.onPressBackward}
      />
      <IconControl
        icon="kv-podcast-prev"
        name="PodcastPreviousBtn"
        spoken="spoken.previous"
        onPress={press.onPressPrevious}
      />
      {buffering ? (
        <Spinner large size={LARGE} />
      ) : (
        <IconControl
          icon={play ? 'kv-podcast-pause' : 'kv-podcast-play'}
          name={play ? 'PausePodcast' : 'PodcastPlayBtn'}
          spoken={play ? 'spoken.pause' : 'spoken.play'}
          size={LARGE}
          onPress={press.onPressPlay}
        />
      )}
      <IconControl icon="kv-podcast-next" name="PodcastNextBtn" spoken="spoken.next" onPress={press.onPressNext} />
      <IconControl
        isNameless
        icon="kv-podcast-forward"
        name="PodcastForwardBtn"
        spoken="spoken.forward10"
        onPress={press.onPressForward}
      />
    </View>
  );
}

const SMALL = moderateScale(32);
const LARGE = moderateScale(60);
const PICTURE = moderateScale(METRICS.window.width * 0.55);
const TRACK = moderateScale(10);
const { gutter } = METRICS;

const bar: Style = { height: TRACK, borderRadius: TRACK / 2 };

const styles = sheet({
  grow: { flex: 1 },
  pressed: { opacity: 0.6 },
  thumbnail: {
    alignSelf: 'center',
    borderRadius: moderateScale(16),
    backgroundColor: Color.grey25,
    ...METRICS.dynamicShadow(5),
  },
  picture: { width: PICTURE, height: PICTURE, borderRadius: moderateScale(16) },
  info: { gap: gutter.xxxs },
  author: { flexDirection: 'row', alignItems: 'center', gap: gutter.s },
  small: { width: moderateScale(24), height: moderateScale(24) },
  track: { ...bar, overflow: 'hidden', backgroundColor: Color.grey25 },
  fill: { ...bar, backgroundColor: Color.freshOrange100 },
  counters: { flexDirection: 'row', justifyContent: 'space-between', marginTop: gutter.xxxs },
  badge: { alignItems: 'center', justifyContent: 'center', backgroundColor: Color.freshOrange100 },
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: gutter.s },
});
