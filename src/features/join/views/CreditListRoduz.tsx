import { memo } from 'react';
import { View } from 'react-native';
import { METRICS, moderateScale, sheet } from '@/components';
import { CardCreditRoduz } from '@/features/catalogue/views/CardCreditRoduz';
import type { CreditItem } from '@/store/catalogueRecords';
import type { OrderCart } from '@/store/slices/order';
import { OptionalHeading } from './OptionalHeading';

type Props = {
  /** Placeholders show while it is empty. */
  data?: Record<string, CreditItem>;
  cart?: Pick<OrderCart, 'credit'>;
  onPress?: (value: number) => unknown;
};

const PLACEHOLDERS = Array<CreditItem | undefined>(6).fill(undefined);

export const CreditListRoduz = memo(function CreditListRoduz({ data = {}, cart, onPress }: Props) {
  const credits = Object.values(data);
  return (
    <View>
      <OptionalHeading title="roduz.addon.titleCredit" desc="roduz.addon.descCredit" />
      <View style={styles.grid}>
        {(credits.length > 0 ? credits : PLACEHOLDERS).map((credit, position) => (
          <CardCreditRoduz
            key={position}
            currency
            data={credit}
            selectedValue={cart?.credit}
            style={styles.tile}
            onPress={({ value }) => onPress?.(value)}
          />
        ))}
      </View>
    </View>
  );
});

const styles = sheet({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: METRICS.gutter.xs, marginHorizontal: METRICS.gutter.m },
  tile: { flexGrow: 1, width: '30%', height: moderateScale(48), marginBottom: 0 },
});
