/*
 * Draws a bar fixed to the bottom of its parent, with a price row above the redeem button and an
 * optional note beneath. `ButtonRedeem` hands its own props on to `PriceRow`, which decides
 * between a skeleton, nothing, a Rupiah amount and a coin price.
 */
import { View } from 'react-native';
import { Button, Color, METRICS, moderateScale, sheet, Skeleton, Text, useInsets, width } from '@/components';
import type { TextKey } from '@/languages/types';
import { CoinPrice } from './CoinPrice';

type Props = {
  kCoin?: string;
  /** `kCoin` is an amount of Rupiah. */
  isPrice?: boolean;
  title?: TextKey;
  titleButton?: TextKey;
  onPress: () => unknown;
  isDisabled?: boolean;
  /**
   * Shown only while `isDisabled` is set, to explain why the button does not respond. Loading
   * alone disables the button without the note.
   */
  note?: TextKey | '';
  isHideTitle?: boolean;
  showSkelton?: boolean;
};

function PriceRow({ kCoin, isPrice, title = 'loyalty.text.exchangeCoin', isHideTitle, showSkelton }: Props) {
  // Comes before the check for a hidden title, so a loading bar shows the skeleton even with
  // `isHideTitle`. It shares the row's style and height, which keeps the button in place when the
  // price arrives.
  if (showSkelton) return <Skeleton width={width * 0.3} height={moderateScale(18)} style={styles.row} />;
  // A Rupiah price of '0', an empty string or a missing one hides the row. A zero amount of coins
  // does not, and goes to `CoinPrice`.
  if (isHideTitle || (isPrice && Number(kCoin ?? 0) === 0)) return null;
  return (
    <View testID="RedeemPrice" style={styles.row}>
      <Text caption lg color={Color.grey75} text={title} style={!isPrice && styles.label} />
      {isPrice ? <Text translate={false} bold>{` Rp ${kCoin}`}</Text> : <CoinPrice amount={kCoin} />}
    </View>
  );
}

export function ButtonRedeem(props: Props) {
  const { titleButton = 'myReward.button.redeem', isDisabled, showSkelton } = props;
  const paddingBottom = useInsets().bottom + METRICS.gutter.s;
  return (
    <View style={[styles.bar, { paddingBottom }]}>
      <PriceRow {...props} />
      <Button
        name="RedeemBtn"
        title={titleButton}
        disabled={showSkelton || isDisabled}
        onPress={() => props.onPress()}
        style={styles.button}
      />
      {isDisabled && <Text caption md center color={Color.red} text={props.note} />}
    </View>
  );
}

/**
 * The bar is out of the layout flow and covers what lies under it, so a scrolling parent has to
 * leave room at its end.
 */
const styles = sheet({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    gap: METRICS.gutter.xs,
    paddingTop: moderateScale(12),
    paddingHorizontal: METRICS.gutter.m,
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(8),
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: moderateScale(18) },
  label: { marginRight: METRICS.gutter.xxs },
  button: { height: moderateScale(44) },
});
