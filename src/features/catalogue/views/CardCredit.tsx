/*
 * Draws one credit amount as a row with a round mark at its end. The row is generic, so the press
 * handlers receive the caller's own credit type. A disabled row still takes presses but sends them
 * to `onPressDisable`. A credit without a product name shows a loading picture in place of its
 * amount.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Color, FONTS, Image, moderateScale, sheet, type ContentIconKey } from '@/components';
import type { CreditItem } from '@/store/catalogueRecords';
import { NotchedRow } from './parts/NotchedRow';
import { Price } from './parts/Price';

type Props<Credit> = {
  data?: Credit | null;
  isSelected?: boolean;
  isDisable?: boolean;
  /** A tap leads straight on. */
  isSingle?: boolean;
  isBlack?: boolean;
  iconRight?: ContentIconKey | '';
  onPress?: (credit: Credit) => unknown;
  onPressDisable?: (credit: Credit) => unknown;
};

function CreditRow<Credit extends Partial<CreditItem>>(props: Props<Credit>) {
  const { data, isSelected, isDisable, isSingle, isBlack, iconRight, onPress, onPressDisable } = props;
  if (!data) return null;

  const ground = isDisable ? Color.grey25 : Color.white;
  // Grey is the default, and a disabled row stays grey even with `isBlack`.
  const ink = isBlack && !isDisable ? Color.black : Color.grey75;
  // An empty `iconRight` counts as not given. A selected row then gets the check, unless it is
  // single, where the arrow stays.
  const icon = iconRight || (isSelected && !isSingle ? 'kv-check' : 'kv-arrow-right');

  return (
    <NotchedRow
      name={`VodazoCreditBtn${data.product_name ?? ''}`}
      onPress={() => (isDisable ? onPressDisable : onPress)?.(data)}
      isSelected={isSelected}
      color={ground}
      mark={
        <View style={[styles.disc, { backgroundColor: isSelected ? Color.skyBlue100 : ground }]}>
          <Image contentIcon source={icon} tintColor={isSelected ? Color.white : ink} style={styles.icon} />
        </View>
      }
    >
      <View style={styles.amount}>
        {data.product_name ? (
          <Price value={data.value} size={FONTS.size.L} color={ink} />
        ) : (
          <Image source="loading" style={styles.loading} />
        )}
      </View>
    </NotchedRow>
  );
}

/**
 * `memo` would lose the type parameter, so the cast brings the generic signature back for callers.
 */
export const CardCredit = memo(CreditRow) as typeof CreditRow;

const styles = sheet({
  amount: { alignItems: 'center' },
  loading: { width: moderateScale(28), height: moderateScale(28) },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(40),
    height: moderateScale(40),
    borderRadius: moderateScale(20),
  },
  icon: { width: 20, height: 20 },
});
