import { View } from 'react-native';
import { Image, METRICS, moderateScale, Pressable, sheet, Text } from '@/components';
import type { TextKey } from '@/languages/types';

export function InfoLabel({ text, name, onPress }: { text: TextKey; name: string; onPress: () => unknown }) {
  return (
    <View style={styles.label}>
      <View style={styles.untouched}>
        <Text bold text={text} />
      </View>
      <Pressable name={name} spoken="spoken.info" onPress={onPress}>
        <Image contentIcon source="kv-info" style={styles.icon} />
      </Pressable>
    </View>
  );
}

const styles = sheet({
  label: { flexDirection: 'row', alignItems: 'center', gap: METRICS.gutter.xxs, pointerEvents: 'box-none' },
  untouched: { pointerEvents: 'none' },
  icon: { width: moderateScale(18), height: moderateScale(18) },
});
