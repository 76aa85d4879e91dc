/*
 * Lays add-on groups out in a sideways scrolling row and passes `onPress` on to each card. Missing
 * data gives an empty row.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { METRICS, ScrollView, sheet } from '@/components';
import { CardToppingGroup } from '@/features/catalogue/views/CardToppingGroup';
import type { ToppingGroupSelection } from '@/features/catalogue/views/parts/toppingSelection';

type Props = {
  data?: { name: string; title: string; image?: string }[];
  onPress?: (group: ToppingGroupSelection) => unknown;
};

/**
 * Cards are keyed by position, so reordering the data reuses the cards in place.
 */
export const AddOnGroupList = memo(function AddOnGroupList({ data = [], onPress }: Props) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {data.map(({ name, title, image }, position) => (
        <View key={position} style={styles.card}>
          <CardToppingGroup name={name} title={title} imageUri={image} onPress={onPress} />
        </View>
      ))}
    </ScrollView>
  );
});

const { m } = METRICS.gutter;

/**
 * Were `m` 16, the row would start 8 in and end with 24, and neighbouring cards would stand 6
 * apart, 3 from each.
 */
const styles = sheet({
  row: { paddingLeft: m / 2, paddingRight: m / 2 + m },
  card: { marginHorizontal: m / 2 - 5 },
});
