/*
 * Draws a voucher as a paper ticket: a picture stub, a dashed seam with a notch at both ends, and
 * a body for the caller's content. The same ticket goes into a plain view or a pressable,
 * depending on `disabled`. When stock is empty the stub loses its colour in a way that suits the
 * platform, gets a ribbon, and the body turns grey.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { Color, METRICS, moderateScale, Pressable, sheet, useSpokenName } from '@/components';
import { isIos } from '@/libraries';
import { SoldOutRibbon } from './SoldOutRibbon';

interface Props {
  imgChildren?: ReactNode;
  children?: ReactNode;
  /**
   * Has no effect unless `disabled` is passed as false, since the card is disabled by default.
   */
  onPress?: (() => unknown) | null;
  /** On unless said otherwise; controls inside the card work all the same. */
  disabled?: boolean;
  isStockEmpty?: boolean;
  /** The card lies on white. */
  isNewCheckout?: boolean;
  /**
   * Width of the dashed line, used for the box around it, the drawing area and the stroke, so that
   * these agree.
   */
  thickness?: number;
  colorDivider?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

export function CardVoucherScooped(props: Props) {
  const { disabled = true, isStockEmpty, thickness = 1, colorDivider = Color.grey50 } = props;
  // The notches are painted, not cut out. They must have the colour of the page behind the card,
  // or they show up as patches.
  const ground = props.isNewCheckout ? Color.white : Color.grey15;
  // The plain view needs the label set by hand; the pressable is given the name itself.
  const label = useSpokenName('BtnVoucher');
  const style = [styles.card, props.containerStyle];

  const ticket = (
    <>
      <View style={styles.stub}>
        <View style={[styles.picture, isStockEmpty && !isIos && styles.greyed]}>{props.imgChildren}</View>
        {isStockEmpty && isIos && <View style={[StyleSheet.absoluteFill, styles.desaturating]} />}
        {isStockEmpty && <SoldOutRibbon />}
      </View>
      <View style={styles.seam}>
        <View style={styles.perforation}>
          <Notch ground={ground} />
          <View style={[styles.dashes, { width: thickness }]}>
            <Svg width={thickness} height="100%" style={StyleSheet.absoluteFill}>
              <Line x1="50%" x2="50%" y2="100%" stroke={colorDivider} strokeWidth={thickness} strokeDasharray="4 4" />
            </Svg>
          </View>
          <Notch ground={ground} isBottom />
        </View>
      </View>
      <View style={[styles.body, isStockEmpty && styles.soldOut]}>{props.children}</View>
    </>
  );

  // A disabled pressable would tell a screen reader that the field inside it is disabled too.
  return disabled ? (
    <View testID="BtnVoucher" accessibilityLabel={label} style={style}>
      {ticket}
    </View>
  ) : (
    <Pressable name="BtnVoucher" hitSlop={0} onPress={() => props.onPress?.()} style={style}>
      {ticket}
    </Pressable>
  );
}

/**
 * The colour fades in towards the rounded edge. The bottom notch is the same drawing mirrored, so
 * its curve and shading also point into the card.
 */
function Notch({ ground, isBottom }: { ground: string; isBottom?: boolean }) {
  return (
    <View style={[styles.notch, isBottom && styles.flipped, { backgroundColor: ground }]}>
      <LinearGradient colors={['rgba(221, 226, 232, 0)', Color.grey25]} style={StyleSheet.absoluteFill} />
    </View>
  );
}

const RADIUS = moderateScale(10);
/**
 * The seam takes no width in the row, and the strip is moved left by half of this, which centres
 * it on the joint between stub and body.
 */
const NOTCH_WIDTH = moderateScale(21);
/**
 * How far the strip reaches past the card at top and bottom. Before scaling, a notch of 14 that
 * starts 4 outside cuts 10 into the card.
 */
const OVERHANG = moderateScale(4);

/**
 * `isolation` on the stub keeps the saturation blend from reaching past the picture. The seam lies
 * above its neighbours and lets touches through to the card.
 */
const styles = sheet({
  card: {
    flexDirection: 'row',
    minHeight: moderateScale(72),
    borderRadius: RADIUS,
    backgroundColor: Color.white,
    ...METRICS.dynamicShadow(3),
  },
  stub: { overflow: 'hidden', borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS, isolation: 'isolate' },
  picture: { flexGrow: 1, justifyContent: 'center' },
  greyed: { filter: 'grayscale(1)' },
  // iOS has no grey-scale filter.
  desaturating: { backgroundColor: 'grey', mixBlendMode: 'saturation' },
  seam: { zIndex: 1, pointerEvents: 'none' },
  perforation: {
    position: 'absolute',
    top: -OVERHANG,
    bottom: -OVERHANG,
    left: -NOTCH_WIDTH / 2,
    width: NOTCH_WIDTH,
    alignItems: 'center',
  },
  notch: {
    width: NOTCH_WIDTH,
    height: moderateScale(14),
    overflow: 'hidden',
    borderBottomLeftRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
  },
  flipped: { transform: [{ scaleY: -1 }] },
  dashes: { flex: 1, marginVertical: 2 },
  body: { flex: 1, justifyContent: 'center', borderTopRightRadius: RADIUS, borderBottomRightRadius: RADIUS },
  soldOut: { backgroundColor: Color.grey25 },
});
