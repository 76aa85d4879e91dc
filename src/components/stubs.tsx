import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
import { sheet } from './theme/sheet';

/** Stands for a screen that is not built yet. */
export function screenStub(name: string) {
  return function ScreenStub() {
    return (
      <View testID={`screen-${name}`} style={styles.screen}>
        <Text style={styles.name}>{name}</Text>
      </View>
    );
  };
}

/** Stands for a view that is not built yet. Like the overlay it may stand for, it hides when told to. */
export function viewStub(name: string) {
  return function ViewStub({ visible, modalVisible, isShowModal }: Record<string, unknown>) {
    return [visible, modalVisible, isShowModal].includes(false) ? null : <Text style={styles.name}>{name}</Text>;
  };
}

export function HostStub({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View testID={`screen-${name}`} style={styles.host}>
      <Text style={styles.name}>{name}</Text>
      {children}
    </View>
  );
}

export function TabBarStub({ state, navigation }: MaterialTopTabBarProps) {
  const select = ({ key, name }: (typeof state.routes)[number]) => {
    const press = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!press.defaultPrevented) navigation.navigate(name);
  };
  return (
    <View role="tablist" style={styles.bar}>
      {state.routes.map((route, index) => (
        <Pressable
          key={route.key}
          role="tab"
          aria-selected={index === state.index}
          onPress={() => select(route)}
          style={[styles.tab, index === state.index && styles.selected]}
        >
          <Text style={styles.label}>{route.name}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = sheet({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: 'white' },
  host: { flex: 1, backgroundColor: 'white' },
  name: { padding: 16, fontSize: 16, textAlign: 'center' },
  bar: { flexDirection: 'row' },
  tab: { flex: 1, minHeight: 48, justifyContent: 'center', borderBottomWidth: 3, borderColor: 'transparent' },
  selected: { borderColor: 'black' },
  label: { fontSize: 10, textAlign: 'center' },
});
