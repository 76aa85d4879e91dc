import { memo } from 'react';
import { View } from 'react-native';
import { METRICS, moderateScale, sheet, Skeleton } from '@/components';
import { CardBeyondTelcoShortcut } from '@/features/entertainment/views/CardBeyondTelcoShortcut';
import type { BeyondTelcoShortcut } from '@/store/slices/dashboard';
import { formatDataIntoChunks } from '@/utils/lists';

type Props = {
  items?: readonly BeyondTelcoShortcut[];
  isLoading?: boolean;
  onItemPress?: (shortcut: BeyondTelcoShortcut) => unknown;
};

const PLAYABLE = ['podcast', 'kelvoskop', 'mixtape'];
const GAP = moderateScale(12);

function PlaceholderRow() {
  return (
    <View style={styles.row}>
      {[0, 1].map(cell => (
        <View key={cell} style={[styles.cell, styles.placeholder]}>
          <Skeleton width="100%" height={moderateScale(135)} radius={GAP} />
          <Skeleton width="100%" height={16} />
          <Skeleton width="60%" height={16} />
        </View>
      ))}
    </View>
  );
}

export const ListBeyondTelcoShortcut = memo(function ListBeyondTelcoShortCut(props: Props) {
  const { items, isLoading, onItemPress } = props;
  if (isLoading) {
    return (
      <View style={styles.grid}>
        <PlaceholderRow />
        <PlaceholderRow />
      </View>
    );
  }
  return (
    <View style={styles.grid}>
      {formatDataIntoChunks(items, 2).map((row, rowPlace) => (
        <View key={rowPlace} style={styles.row}>
          {row.map((item, place) => (
            <View key={place} style={styles.cell}>
              {'destination' in item && (
                <CardBeyondTelcoShortcut
                  {...item}
                  testID={String(place)}
                  playable={PLAYABLE.includes(item.type)}
                  onPress={() => onItemPress?.(item)}
                />
              )}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
});

const styles = sheet({
  grid: { gap: GAP },
  row: { flexDirection: 'row', gap: GAP },
  cell: { flex: 1 },
  placeholder: { gap: METRICS.gutter.xs },
});
