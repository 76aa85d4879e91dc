import { View } from 'react-native';
import { Button, Input, METRICS, moderateScale, sheet } from '@/components';
import type { TextKey } from '@/languages/types';

interface Props {
  label: TextKey;
  value: string;
  notes?: TextKey;
  validation?: boolean;
  onChangeText?: (text: string) => unknown;
  onSearch?: () => unknown;
}

export function CodeSearchRow({ label, value, notes, validation, onChangeText, onSearch }: Props) {
  const search = () => void (value && onSearch?.());
  return (
    <View style={styles.row}>
      <Input
        {...{ label, value, notes, validation }}
        testID="inputVoucher"
        returnKeyType="search"
        onChangeText={text => onChangeText?.(text)}
        onSubmitEditing={search}
        containerStyle={styles.field}
      />
      <Button
        small
        name="SearchVoucher"
        title="button.search"
        disabled={!value}
        onPress={search}
        style={styles.button}
      />
    </View>
  );
}

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: METRICS.gutter.s },
  field: { flex: 1 },
  button: { width: moderateScale(100), marginTop: moderateScale(12) },
});
