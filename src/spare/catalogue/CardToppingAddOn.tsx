/*
 * Shows one topping as a notched row that can be ticked, with its icon on a tile to the side. The
 * tick lives in the card itself, and the row and its mark are both drawn from it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, type ContentIconKey } from '@/components';
import { CARD_RADIUS } from '@/features/catalogue/views/parts/Card';
import { SelectMark } from '@/features/catalogue/views/parts/marks';
import { NotchedRow, ROW_PICTURE, RowWords } from '@/features/catalogue/views/parts/NotchedRow';

type Props = { data: { icon: ContentIconKey; value: string; date: string; price: number } };

export function CardToppingAddOn({ data }: Props) {
  // Starts unticked and is lost on unmount. No callback reports it, so the parent does not learn
  // of a press, and ticking one card leaves the others as they are.
  const [isSelect, setSelect] = useState(false);
  return (
    <NotchedRow
      onPress={() => setSelect(!isSelect)}
      isSelected={isSelect}
      style={styles.inset}
      picture={
        <View style={styles.tile}>
          <Image contentIcon source={data.icon} style={styles.icon} />
        </View>
      }
      mark={<SelectMark isSelected={isSelect} />}
    >
      <RowWords title={data.value} blurb={data.date} price={data.price} />
    </NotchedRow>
  );
}

const styles = sheet({
  inset: { marginHorizontal: METRICS.gutter.m },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: ROW_PICTURE,
    height: ROW_PICTURE,
    borderRadius: CARD_RADIUS,
    backgroundColor: Color.grey25,
  },
  icon: { width: moderateScale(32), height: moderateScale(32) },
});
