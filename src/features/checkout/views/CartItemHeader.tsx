import { View } from 'react-native';
import { Image, METRICS, moderateScale, Pressable, sheet, Text, type ContentIconKey } from '@/components';
import type { TextKey } from '@/languages/types';

type Props = { icon?: ContentIconKey; text?: TextKey | ''; onPressAdd?: () => unknown };

export function CartItemHeader({ icon = 'kv-data', text = '', onPressAdd }: Props) {
  return (
    <View style={styles.row}>
      <Image contentIcon source={icon} style={styles.icon} />
      <Text md bold role="heading" text={text} style={styles.title} />
      {onPressAdd && (
        <Pressable onPress={() => onPressAdd()}>
          <Text caption lg underline text="button.addItem" />
        </Pressable>
      )}
    </View>
  );
}

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(10), paddingVertical: METRICS.gutter.xxs },
  icon: { width: moderateScale(32), height: moderateScale(32) },
  title: { flex: 1 },
});
