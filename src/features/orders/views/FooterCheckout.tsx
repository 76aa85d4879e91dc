import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, View } from 'react-native';
import {
  Color,
  Icon,
  Image,
  METRICS,
  moderateScale,
  Number,
  Pressable,
  sheet,
  Skeleton,
  Text,
  ThemeButton,
  useDebouncedPress,
  useInsets,
} from '@/components';
import { hasNativeDriver } from '@/libraries';
import type { OrderDetail } from '@/store/slices/order';
import { numberWithSeparator } from '@/utils/numbers';
import { kCoinOf } from '../amounts';

interface Props {
  discount?: number;
  kCoinShow?: boolean;
  isLoading?: boolean;
  isDisabled?: boolean;
  orderDetail?: Partial<Pick<OrderDetail, 'payment_amount'>> | null;
  onPress?: () => unknown;
  renderLastPayment?: () => ReactNode;
}

function Spinner() {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const round = { toValue: 1, duration: 1000, easing: Easing.linear, useNativeDriver: hasNativeDriver };
    const loop = Animated.loop(Animated.timing(turn, round));
    loop.start();
    return () => loop.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });

  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Icon name="kv-reload" size={moderateScale(20)} color={Color.white} />
    </Animated.View>
  );
}

export function FooterPanel({ children }: { children: ReactNode }) {
  const { bottom: paddingBottom } = useInsets();
  return <View style={[styles.panel, { paddingBottom }]}>{children}</View>;
}

export function FooterCheckout(props: Props) {
  const { discount, kCoinShow, isLoading, isDisabled, orderDetail, onPress, renderLastPayment } = props;
  const total = orderDetail?.payment_amount;
  const points = kCoinOf(total);
  const press = useDebouncedPress(() => onPress?.());

  return (
    <FooterPanel>
      {!!discount && (
        <View testID="CheckoutSaving" style={styles.saving}>
          <Image source="img-new-checkout-thumb" resizeMode="contain" style={styles.thumb} />
          <View style={styles.words}>
            <Text
              html
              caption
              lg
              color={Color.forestGreen125}
              text="newCheckout.saving"
              params={{ amount: numberWithSeparator(Math.round(discount)) }}
            />
          </View>
        </View>
      )}
      {renderLastPayment?.()}
      <View style={styles.line}>
        <View style={styles.words}>
          <Text caption lg color={Color.grey75} text="newCheckout.total" />
          {total === undefined ? (
            <Skeleton width={96} height={24} />
          ) : (
            <Number currency bold value={total} style={styles.total} textProps={{ testID: 'CheckoutTotal' }} />
          )}
          {kCoinShow && points > 0 && (
            <View testID="CheckoutKCoin" style={styles.points}>
              <Text caption md color={Color.grey75} text="newCheckout.potensi" />
              <Image contentIcon source="kv-point" style={styles.coin} />
              <Text caption md bold translate={false}>{`+${points}`}</Text>
            </View>
          )}
        </View>
        <Pressable
          name="BtnPayment"
          aria-busy={isLoading}
          disabled={isDisabled || isLoading}
          onPress={press}
          style={[styles.pay, isDisabled && styles.off, isLoading && styles.busy]}
        >
          {isLoading ? <Spinner /> : <Text md bold color={Color.white} text="newCheckout.pay" />}
        </Pressable>
      </View>
    </FooterPanel>
  );
}

const { gutter } = METRICS;
const corners = { borderTopLeftRadius: moderateScale(10), borderTopRightRadius: moderateScale(10) };

const styles = sheet({
  panel: { ...corners, backgroundColor: Color.white, ...METRICS.dynamicShadow(8) },
  saving: {
    ...corners,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gutter.xs,
    paddingHorizontal: gutter.s,
    paddingVertical: gutter.xxs,
    backgroundColor: Color.limeGreen25,
  },
  thumb: { width: moderateScale(20), height: moderateScale(20) },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    // With or without the points, so that nothing moves once the method is known.
    minHeight: moderateScale(82),
    paddingHorizontal: gutter.s,
    paddingVertical: moderateScale(12),
  },
  words: { flex: 1, gap: 2 },
  total: { fontSize: moderateScale(18) },
  points: { flexDirection: 'row', alignItems: 'center', gap: gutter.xxxs },
  coin: { width: moderateScale(14), height: moderateScale(14) },
  pay: {
    minWidth: moderateScale(128),
    height: moderateScale(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(24),
    backgroundColor: ThemeButton.primary,
  },
  off: { backgroundColor: ThemeButton.inactive },
  busy: { backgroundColor: Color.disableSkyBlue100 },
});
