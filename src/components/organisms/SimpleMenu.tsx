import { useImperativeHandle, useState, type Ref } from 'react';
import { ScrollView, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/controls/Text';
import { useWindowInsets } from '@/components/controls/useInsets';
import { Color, METRICS, sheet, Theme } from '@/components/theme';
import type { TextKey } from '@/languages/types';
import { Overlay } from './Overlay';

export type MenuEntry = { title: TextKey; action?: (entry: MenuEntry) => unknown };
export type SimpleMenuHandle = { open: () => void; close: () => void };

type Props = {
  ref?: Ref<SimpleMenuHandle>;
  menus?: readonly MenuEntry[];
  onPressItem?: (entry: MenuEntry) => unknown;
  onClose?: () => unknown;
  onVisible?: () => unknown;
  onBackdropPress?: () => unknown;
};

const BACKDROP = 'rgba(12, 18, 25, 0.6)';

function Choice({ title, isDivided, onPress }: { title: TextKey; isDivided?: boolean; onPress: () => void }) {
  return (
    <Pressable
      hitSlop={0}
      onPress={onPress}
      style={({ pressed }) => [styles.choice, isDivided && styles.divided, pressed && styles.pressed]}
    >
      <Text md bold center text={title} color={Color.skyBlue125} />
    </Pressable>
  );
}

export function SimpleMenu({ ref, menus = [], onPressItem, onClose, onVisible, onBackdropPress }: Props) {
  const [visible, setVisible] = useState(false);
  const insets = useWindowInsets();

  function open() {
    setVisible(true);
    onVisible?.();
  }
  function close() {
    setVisible(false);
    onClose?.();
  }
  function choose(entry: MenuEntry) {
    entry.action?.(entry);
    onPressItem?.(entry);
    close();
  }

  useImperativeHandle(ref, () => ({ open, close }));

  return (
    <Overlay
      visible={visible}
      backdropColor={BACKDROP}
      backdropTestID="menu-backdrop"
      onRequestClose={close}
      onBackdropPress={() => {
        close();
        onBackdropPress?.();
      }}
      style={[styles.menu, { paddingBottom: gutter.m + insets.bottom }]}
    >
      <ScrollView bounces={false} style={styles.panel}>
        {menus.map((entry, index) => (
          <Choice key={index} title={entry.title} isDivided={index > 0} onPress={() => choose(entry)} />
        ))}
      </ScrollView>
      <View style={styles.panel}>
        <Choice title="editProfile.photo.cancel" onPress={close} />
      </View>
    </Overlay>
  );
}

const { gutter } = METRICS;

const styles = sheet({
  menu: { gap: gutter.xs, padding: gutter.m },
  panel: { overflow: 'hidden', borderRadius: gutter.s, backgroundColor: Theme.light },
  choice: { padding: gutter.s },
  divided: { borderTopWidth: 0.5, borderColor: Color.grey25 },
  pressed: { backgroundColor: Color.grey15 },
});
