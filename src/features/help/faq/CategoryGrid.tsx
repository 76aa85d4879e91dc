import { View } from 'react-native';
import { METRICS, sheet, Skeleton } from '@/components';
import type { FaqCategory } from '@/store/slices/faq';
import { CardFaqItem } from '../views/CardFaqItem';
import { tileRows, type Tile } from './rules';

type Props = { tiles: readonly Tile[]; onPress: (category: FaqCategory) => unknown };

export const CategoryGrid = ({ tiles, onPress }: Props) => (
  <View testID="CategoryGrid" style={styles.grid}>
    {tileRows(tiles).map((row, index) => (
      <View key={index} style={styles.row}>
        {row.map((tile, place) => (
          <CardFaqItem key={place} data={tile} onPress={() => tile && onPress(tile)} />
        ))}
      </View>
    ))}
  </View>
);

/** Two rows of squares, for as long as there are no categories. */
export const WaitingGrid = ({ side }: { side: number }) => (
  <View style={styles.grid}>
    {[0, 1].map(row => (
      <View key={row} style={styles.row}>
        {[0, 1, 2, 3].map(place => (
          <Skeleton key={place} width={Math.min(side, WIDEST)} height={Math.min(side, WIDEST)} />
        ))}
      </View>
    ))}
  </View>
);

const WIDEST = (METRICS.screen.width - 2 * METRICS.gutter.m) / 4 - METRICS.gutter.xxxs;

const styles = sheet({
  grid: { gap: METRICS.gutter.s },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
