import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Color, Icon, METRICS, moderateScale, Pressable, sheet } from '@/components';
import { transformText } from '@/languages/languageHelper';
import { useLanguage } from '@/store/hooks';

export function SheetHeading({ onClose, children }: { onClose?: () => unknown; children: ReactNode }) {
  const label = transformText('button.close', useLanguage());
  return (
    <View style={styles.row}>
      {children}
      <Pressable name="SheetClose" accessibilityLabel={label} onPress={() => onClose?.()}>
        <Icon name="kv-close" size={moderateScale(24)} color={Color.grey100} />
      </Pressable>
    </View>
  );
}

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: METRICS.gutter.s },
});
