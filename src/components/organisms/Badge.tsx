import { View } from 'react-native';
import type { TextKey, TextParams } from '@/languages/types';
import { Text } from '../controls/Text';
import { Color, METRICS, moderateScale, sheet } from '../theme';

export function Badge({ text, params, isWarm }: { text: TextKey; params?: TextParams; isWarm?: boolean }) {
  return (
    <View style={styles.badgeLine}>
      <View style={[styles.badge, isWarm && styles.warm]}>
        <Text caption sm bold color={Color.white} text={text} params={params} />
      </View>
    </View>
  );
}

const styles = sheet({
  badgeLine: { flexDirection: 'row' },
  badge: {
    paddingVertical: moderateScale(3),
    paddingHorizontal: METRICS.gutter.xs,
    borderRadius: moderateScale(4),
    backgroundColor: Color.forestGreen100,
  },
  warm: { backgroundColor: Color.freshOrange100 },
});
