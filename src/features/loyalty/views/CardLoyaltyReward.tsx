/*
 * Draws a fixed-size reward card: a picture with a ribbon on top, then the type, the title and the
 * coin price. An unavailable reward has its picture in grey under a round label, yet it can still
 * be pressed. The press hands the whole record back, so one handler can serve a list of cards.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Color, Image, METRICS, moderateScale, Pressable, Ribbon, sheet, Text } from '@/components';
import type { Language } from '@/languages/types';
import type { RewardItem } from '@/store/rewardRecords';
import { keepAmountsWhole } from '@/utils/numbers';
import { CoinPrice } from './CoinPrice';

type Props = {
  data: RewardItem;
  language?: Language;
  style?: StyleProp<ViewStyle>;
  onPress?: (reward: RewardItem) => unknown;
};

/**
 * Exported so that code placing the cards can reckon with their size. The card's own style spreads
 * the same object, which keeps the two in step.
 */
export const REWARD_CARD = { width: moderateScale(156), height: moderateScale(215) };

export function CardLoyaltyReward({ data, language = 'id', style, onPress }: Props) {
  const { ribbon, isAvailable } = data;
  // The order in the picture area sets the layers: the image fills the area, the label lies over
  // it and the ribbon comes last. `||` lets an empty ribbon colour fall back to grey too. The
  // caller's `style` follows the card's own and can override its size.
  return (
    <Pressable
      testID={`Reward${data.packageId}`}
      hitSlop={0}
      onPress={() => onPress?.(data)}
      style={({ pressed }) => [styles.card, style, pressed && styles.pressed]}
    >
      <View style={styles.picture}>
        {!!data.image && <Image source={{ uri: data.image }} grayscale={!isAvailable} style={styles.fill} />}
        {!isAvailable && (
          <View style={styles.disc}>
            <Text caption lg bold center text="title.empty" />
          </View>
        )}
        <View style={styles.ribbons}>
          <Ribbon
            isV2
            isFirst
            isLast
            titleRibbon={ribbon.title[language]}
            colorRibbon={ribbon.color || Color.transparentGrey80}
            titleColorRibbon={ribbon.textColor}
          />
        </View>
      </View>
      <View style={styles.body}>
        <Text translate={false} caption md numberOfLines={1} color={Color.grey75}>
          {data.type}
        </Text>
        <Text translate={false} bold numberOfLines={2}>
          {keepAmountsWhole(data.title[language])}
        </Text>
        <View style={styles.price}>
          <CoinPrice amount={data.kcoin} former={data.fakeKcoin} coinSize={22} />
        </View>
      </View>
    </Pressable>
  );
}

const RADIUS = moderateScale(12);
/**
 * The radius is half of this, which makes the label a circle; change the size here rather than in
 * the style.
 */
const DISC = moderateScale(72);
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The auto margin pins the price to the bottom of the body, so prices line up across neighbouring
 * cards whether a title takes one line or two.
 */
const styles = sheet({
  card: { ...REWARD_CARD, borderRadius: RADIUS, backgroundColor: Color.white, ...METRICS.dynamicShadow(2) },
  pressed: { opacity: 0.8 },
  picture: {
    ...centred,
    height: moderateScale(104),
    overflow: 'hidden',
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    backgroundColor: Color.grey25,
  },
  fill: { position: 'absolute', width: '100%', height: '100%' },
  disc: { ...centred, width: DISC, height: DISC, borderRadius: DISC / 2, backgroundColor: Color.white },
  ribbons: { position: 'absolute', top: 0, right: 0, flexDirection: 'row' },
  body: { flex: 1, gap: METRICS.gutter.xxxs, padding: moderateScale(12) },
  price: { marginTop: 'auto' },
});
