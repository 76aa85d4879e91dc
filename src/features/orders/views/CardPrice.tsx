import { View } from 'react-native';
import {
  Color,
  FONTS,
  Icon,
  moderateScale,
  Number,
  Pressable,
  sheet,
  Skeleton,
  Text,
  useDebouncedPress,
} from '@/components';
import { isTablet } from '@/libraries';
import type { OrderPrice } from '@/store/slices/order';
import { totalOfPositive } from '../basket/basketLines';
import { CartBadge, footerStyles, PinnedFooter } from './footerParts';

interface Props {
  price?: OrderPrice | null;
  showCart?: boolean;
  totalItem?: number;
  /** A SIM request may cost nothing. */
  isRequestNewSIM?: boolean;
  isLoading?: boolean;
  isDisableButton?: boolean;
  onPress?: () => unknown;
  navigateToCart?: () => unknown;
}

export function CardPrice(props: Props) {
  const { isLoading = false, totalItem = 0 } = props;
  const total = totalOfPositive(props.price);
  const isShown = total > 0 || props.isRequestNewSIM;
  const isDisabled = isLoading || !!props.isDisableButton;
  const checkOut = useDebouncedPress(isShown && !isDisabled ? props.onPress : undefined);
  if (!isShown) return null;

  return (
    <PinnedFooter>
      <View style={footerStyles.bar}>
        <Pressable
          testID="FooterCart"
          hitSlop={0}
          disabled={isLoading}
          onPress={() => props.navigateToCart?.()}
          style={footerStyles.summary}
        >
          <View style={footerStyles.words}>
            <Text caption md color={Color.grey75} text="title.totalPrice" />
            {isLoading ? (
              <Skeleton width={moderateScale(100)} height={moderateScale(20)} style={styles.waiting} />
            ) : (
              <Number
                currency
                bold
                value={total}
                style={styles.total}
                textProps={{ color: Color.skyBlue125, testID: 'FooterTotal' }}
              />
            )}
          </View>
          {total > 0 && props.showCart && (
            <CartBadge count={totalItem} size={isTablet ? 30 : 25} badgeSize={isTablet ? 18 : 15} />
          )}
        </Pressable>
        <Pressable
          name="CheckOutBtn"
          spoken="button.next"
          disabled={isDisabled}
          onPress={() => checkOut()}
          style={[styles.button, isDisabled && styles.disabled]}
        >
          <Icon name="kv-forward" size={FONTS.size.XXL} color={Color.white} />
        </Pressable>
      </View>
    </PinnedFooter>
  );
}

const styles = sheet({
  total: { fontSize: FONTS.size.XL, lineHeight: moderateScale(24) },
  waiting: { marginVertical: moderateScale(2), opacity: 0.5 },
  button: {
    width: moderateScale(56),
    height: moderateScale(56),
    marginLeft: moderateScale(4),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(28),
    backgroundColor: Color.skyBlue100,
  },
  disabled: { backgroundColor: Color.grey50 },
});
