/*
 * Draws one credit amount as a tile that turns blue when chosen. A tile whose record or product
 * name is missing shows a loading picture and cannot be pressed. Both forms use the same frame, so
 * the tile keeps its size when the data arrives.
 */
import { memo } from 'react';
import { Color, Image, METRICS, moderateScale, Number, sheet, type Style } from '@/components';
import type { CreditItem } from '@/store/catalogueRecords';
import { Card } from './parts/Card';
import { hasArrived, type Awaiting } from './parts/records';

type Props = {
  data?: Awaiting<CreditItem>;
  /** The chosen amounts. */
  selectedValue?: Readonly<Record<number, unknown>> | null;
  displayList?: boolean;
  currency?: boolean;
  style?: Style;
  onPress?: (credit: CreditItem) => unknown;
};

export const CardCreditRoduz = memo(function CardCreditRoduz(props: Props) {
  const { data, selectedValue, displayList, currency, style, onPress } = props;
  // Later entries win: `displayList` widens the tile to its parent, and the caller's `style` can
  // override both.
  const frame = [styles.tile, displayList && styles.wide, style];
  if (!hasArrived(data) || !data.product_name) {
    return (
      <Card style={frame} contentStyle={styles.centred}>
        <Image source="loading" style={styles.loading} />
      </Card>
    );
  }

  // The look-up goes by amount and not by product, so two credits of the same value are shown as
  // chosen together.
  const isSelected = !!selectedValue?.[data.value];
  return (
    <Card
      name={`RoduzCreditBtn${data.product_name}`}
      onPress={() => onPress?.(data)}
      isSelected={isSelected}
      color={isSelected ? Color.skyBlue100 : Color.white}
      style={frame}
      contentStyle={styles.centred}
    >
      <Number bold currency={currency} value={data.value} style={{ color: isSelected ? Color.white : Color.black }} />
    </Card>
  );
});

const styles = sheet({
  tile: { width: moderateScale(103), height: moderateScale(56), marginBottom: METRICS.gutter.s },
  wide: { width: '100%' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  loading: { width: moderateScale(28), height: moderateScale(28) },
});
