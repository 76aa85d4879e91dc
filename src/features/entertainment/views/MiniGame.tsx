/*
 * Draws the games block, a heading above a banner card, together with the window in which a game
 * opens. The whole block is one press target that calls onPressMiniGame. The component does not
 * open the window itself: the caller answers by setting showMiniGame, and closing runs the same
 * way through onPressCloseMiniGame.
 */
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';
import { AmountKstamp } from '@/features/stamps/views/AmountKstamp';
import { GamesWindow } from '../games/GamesWindow';

type Props = Partial<Record<'title' | 'subtitle' | 'bannerImg' | 'bannerTitle' | 'bannerDesc', string>> & {
  /** Shown in the block's own window while `showMiniGame`; without it there is no block. */
  gameUrl?: string;
  /**
   * Decides whether GamesWindow gets gameUrl or an empty address. The window element itself stays
   * mounted in both cases.
   */
  showMiniGame?: boolean;
  kStamp?: number;
  /**
   * Passed to AmountKstamp as isExpired. It has no effect while kStamp is 0, because the amount is
   * not drawn then.
   */
  isCompletedMission?: boolean;
  onPressMiniGame?: () => unknown;
  onPressCloseMiniGame?: () => unknown;
};

/**
 * An empty title or subtitle falls back to the fixed text just as a missing one does, since the
 * check is for a falsy value. The banner's title and description have no such fallback.
 */
export function MiniGame({
  title,
  subtitle,
  bannerImg,
  bannerTitle,
  bannerDesc,
  gameUrl = '',
  showMiniGame = false,
  kStamp = 0,
  isCompletedMission = false,
  onPressMiniGame,
  onPressCloseMiniGame,
}: Props) {
  // This removes the window along with the block, so an address that goes empty while a game is
  // open also unmounts the game.
  if (!gameUrl) return null;
  return (
    <>
      <Pressable
        name="MiniGame"
        hitSlop={0}
        onPress={() => onPressMiniGame?.()}
        style={({ pressed }) => [styles.block, pressed && styles.pressed]}
      >
        <View>
          <Text md bold translate={false} role="heading">
            {title || 'Main Yuk!'}
          </Text>
          <Text caption lg translate={false} color={Color.grey75}>
            {subtitle || 'Seseruan bareng Miora biar gak suntuk'}
          </Text>
        </View>
        <View style={styles.card}>
          <Image source={{ uri: bannerImg }} style={styles.picture} />
          <View style={styles.words}>
            <Text bold translate={false}>
              {bannerTitle}
            </Text>
            <Text caption lg translate={false} color={Color.grey75}>
              {bannerDesc}
            </Text>
            {kStamp > 0 && (
              <View style={styles.stamps}>
                <AmountKstamp kStamp={kStamp} isExpired={isCompletedMission} />
              </View>
            )}
          </View>
        </View>
      </Pressable>
      <GamesWindow address={showMiniGame ? gameUrl : ''} onClose={() => onPressCloseMiniGame?.()} />
    </>
  );
}

const { xxxs, xs, s, m } = METRICS.gutter;

const styles = sheet({
  block: { gap: moderateScale(12), paddingHorizontal: m, paddingVertical: s },
  pressed: { opacity: 0.8 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    padding: moderateScale(12),
    borderRadius: s,
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(2),
  },
  picture: { width: moderateScale(96), height: moderateScale(96), borderRadius: moderateScale(12) },
  words: { flex: 1, gap: xxxs },
  stamps: { flexDirection: 'row', marginTop: xs },
});
