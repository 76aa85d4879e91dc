import { View } from 'react-native';
import { Color, Icon, METRICS, moderateScale, sheet, Text } from '@/components';
import type { TextKey } from '@/languages/types';

export function WarningBox({ text }: { text: TextKey }) {
  return (
    <View style={styles.box}>
      <Icon name="kv-warning" size={moderateScale(20)} color={Color.freshOrange125} />
      <Text caption lg text={text} style={styles.words} />
    </View>
  );
}

const styles = sheet({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.gutter.xs,
    padding: moderateScale(12),
    borderRadius: moderateScale(10),
    backgroundColor: Color.sunnyYellow25,
  },
  words: { flex: 1 },
});
