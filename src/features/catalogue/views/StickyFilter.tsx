import { View } from 'react-native';
import { Button, Color, FONTS, METRICS, moderateScale, sheet } from '@/components';
import type { ValidityFilterOption } from '../validityFilter';

type Props<Type extends string> = {
  listFilter?: readonly ValidityFilterOption<Type>[];
  typeChip?: string;
  onPressFilter?: (type: Type) => unknown;
  /** The chips keep their own width; otherwise they share the row. */
  isVodazo?: boolean;
};

export function StickyFilter<Type extends string>(props: Props<Type>) {
  const { listFilter = [], typeChip = 'all', onPressFilter, isVodazo = true } = props;
  return (
    <View style={styles.row}>
      {listFilter.map(({ type, title, name }) => {
        const isChosen = type === typeChip;
        return (
          <Button
            key={type}
            small
            white={!isChosen}
            name={name}
            title={title}
            onPress={() => onPressFilter?.(type)}
            style={[styles.chip, isVodazo ? styles.own : styles.sharing, !isChosen && styles.idle]}
            textStyle={[styles.label, !isChosen && styles.idleLabel]}
          />
        );
      })}
    </View>
  );
}

const styles = sheet({
  row: { flexDirection: 'row', gap: METRICS.gutter.xxs },
  chip: { height: moderateScale(32), borderWidth: 1, borderColor: Color.skyBlue100 },
  own: { minWidth: moderateScale(67), paddingHorizontal: METRICS.gutter.xs },
  sharing: { flex: 1, paddingHorizontal: 0 },
  idle: { borderColor: Color.grey50 },
  label: { fontSize: FONTS.size.XS },
  idleLabel: { color: Color.grey75 },
});
