import { Color, Image, moderateScale, Pressable, sheet } from '@/components';
import type { PlaybackState } from '@/libraries';
import { useMixtapeState } from '../mixtape/useMixtapeState';

export type PlayControl = 'play' | 'pause';

type Props = {
  loading: boolean;
  /** Nothing can be started yet. */
  isBusy: boolean;
  onPress: (control: PlayControl) => unknown;
  names?: { pause: string; play: string };
};

const silent: PlaybackState[] = ['paused', 'none', 'ready', 'stopped'];

/** Both controls call the same handler, which goes by the player's own state. */
export function PlayPause({ loading, isBusy, onPress, names }: Props) {
  const state = useMixtapeState();
  const isPlaying = state === 'playing';
  const canPlay = !isPlaying && !isBusy && !loading;
  return (
    <>
      <Pressable
        name={names?.pause}
        spoken="spoken.pause"
        disabled={silent.includes(state)}
        onPress={() => onPress('pause')}
        hitSlop={0}
        style={({ pressed }) => [styles.control, pressed && styles.pressed]}
      >
        <Image
          contentIcon
          source="kv-pause"
          tintColor={isPlaying ? Color.freshOrange100 : Color.grey50}
          style={styles.icon}
        />
      </Pressable>
      <Pressable
        name={names?.play}
        spoken="spoken.play"
        disabled={isBusy || isPlaying}
        onPress={() => onPress('play')}
        hitSlop={0}
        style={({ pressed }) => [styles.control, styles.divided, pressed && styles.pressed]}
      >
        <Image
          contentIcon
          source="kv-play"
          tintColor={canPlay ? Color.freshOrange100 : Color.grey50}
          style={styles.icon}
        />
      </Pressable>
    </>
  );
}

const styles = sheet({
  control: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  divided: { borderLeftWidth: 1, borderColor: Color.grey25 },
  pressed: { backgroundColor: Color.grey15 },
  icon: { width: moderateScale(24), height: moderateScale(24) },
});
