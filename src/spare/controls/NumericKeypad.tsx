/*
 * Lays out the keys and turns a press into a complete new entry for onChangeText. It keeps no text
 * itself: press builds on the value prop, so the parent must store each entry and pass it back.
 */
import { View } from 'react-native';
import { METRICS, moderateScale, sheet, Theme } from '@/components';
import { NumericKeycap } from './NumericKeycap';

interface Props {
  value: string;
  onChangeText: (entry: string) => void;
  onSubmit: () => void;
}

/**
 * The labels also serve as key codes, so '<' and 'OK' must match the tests in press.
 */
const rows = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
  ['<', '0', 'OK'],
];

export function NumericKeypad({ value, onChangeText, onSubmit }: Props) {
  // From '12', pressing '3' reports '123' and '<' reports '1'; '<' on an empty entry stays empty.
  // OK submits first, then reports the unchanged value.
  const press = (key: string) => {
    if (key === 'OK') {
      onSubmit();
      onChangeText(value);
    } else {
      onChangeText(key === '<' ? value.slice(0, -1) : value + key);
    }
  };

  return (
    <View style={styles.block}>
      {rows.map(row => (
        <View key={row[0]} style={styles.row}>
          {row.map(key => (
            <NumericKeycap key={key} value={key} onPress={press} />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = sheet({
  block: {
    flexShrink: 1,
    maxHeight: moderateScale(360),
    justifyContent: 'center',
    paddingTop: METRICS.gutter.s,
    paddingBottom: METRICS.gutter.m,
    paddingHorizontal: METRICS.gutter.xxl,
    backgroundColor: Theme.grey('100'),
  },
  row: { flexDirection: 'row', alignItems: 'center' },
});
