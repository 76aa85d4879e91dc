import { memo } from 'react';
import { View } from 'react-native';
import { Loaded, METRICS, moderateScale, sheet, type LoadState } from '@/components';
import { CardCreditRoduz } from '@/features/catalogue/views/CardCreditRoduz';
import type { CreditItem } from '@/store/catalogueRecords';
import type { OrderCart } from '@/store/slices/order';
import { OptionalHeading } from './OptionalHeading';

type Props = {
  load: LoadState;
  data?: Record<string, CreditItem>;
  cart?: Pick<OrderCart, 'credit'>;
  onPress?: (value: number) => unknown;
};

const PLACEHOLDERS = Array<CreditItem | undefined>(6).fill(undefined);

export const CreditListRoduz = memo(function CreditListRoduz({ load, data = {}, cart, onPress }: Props) {
  const grid = (credits: (CreditItem | undefined)[]) => (
    <View style={styles.grid}>
      {credits.map((credit, position) => (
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
  );

  if (load.isEmpty) return null;
  return (
    <View>
      <OptionalHeading title="roduz.addon.titleCredit" desc="roduz.addon.descCredit" />
      <Loaded load={load} placeholder={grid(PLACEHOLDERS)}>
        {grid(Object.values(data))}
      </Loaded>
    </View>
  );
});

const styles = sheet({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: METRICS.gutter.xs, marginHorizontal: METRICS.gutter.m },
  tile: { flexGrow: 1, width: '30%', height: moderateScale(48), marginBottom: 0 },
});
