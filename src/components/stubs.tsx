/*
 * Supplies placeholders for screens, views and tab bars. `screenStub` and `viewStub` take a name
 * and return a component; a screen ends up in `HostStub`, which draws the navigation frame around
 * its children or around a picture with the name. The tab bar follows the navigator's state and
 * sends presses back to it. Names are shown as they are, with translation turned off.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import type { ScreenProps } from '@/navigation/routes';
import { Image } from './controls/Image';
import { Text } from './controls/Text';
import { NavigationContainer } from './organisms/NavigationContainer';
import { Color, METRICS, moderateScale, sheet, Theme } from './theme';

type FrameProps = { name: string; hasBar?: boolean; children?: ReactNode };

function Unbuilt({ name }: { name: string }) {
  return (
    <View style={styles.unbuilt}>
      <Image source="img-maintenance" resizeMode="contain" style={styles.picture} />
      <Text bold md translate={false}>
        {name}
      </Text>
    </View>
  );
}

/** Stands for a screen that is not built yet, around its tabs if it has any. */
export function HostStub({ name, hasBar = true, children }: FrameProps) {
  // The name goes into the title only when there are children, since without them the placeholder
  // in the middle already shows it.
  return (
    <View testID={`screen-${name}`} style={styles.screen}>
      <NavigationContainer disableNavigation={!hasBar} translate={false} title={children ? name : ''}>
        {children ?? <Unbuilt name={name} />}
      </NavigationContainer>
    </View>
  );
}

/**
 * Call this once per screen, outside rendering: each call makes a new component type, and React
 * remounts a screen whose type has changed.
 */
export function screenStub(name: string) {
  return function ScreenStub({ navigation }: ScreenProps) {
    // Any navigator other than a stack counts as tabs, and the screen then leaves out its bar.
    const isTab = navigation.getState().type !== 'stack';
    return <HostStub name={name} hasBar={!isTab} />;
  };
}

/** Stands for a view that is not built yet. Like the overlay it may stand for, it hides when told to. */
export function viewStub(name: string) {
  return function ViewStub({ visible, modalVisible }: Record<string, unknown>) {
    return visible === false || modalVisible === false ? null : <Text translate={false}>{name}</Text>;
  };
}

export function TabBarStub({ state, navigation }: MaterialTopTabBarProps) {
  const select = ({ key, name }: (typeof state.routes)[number]) => {
    // A listener may cancel the press, so the event goes out before navigating.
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
          <Text bold translate={false} style={styles.label}>
            {route.name}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * Unselected tabs keep a transparent border of the same width, so selecting one changes only the
 * colour and moves nothing.
 */
const styles = sheet({
  screen: { flex: 1, backgroundColor: Color.grey15 },
  unbuilt: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: METRICS.gutter.s },
  picture: { width: moderateScale(160), height: moderateScale(140) },
  bar: { flexDirection: 'row', backgroundColor: Theme.light },
  tab: { flex: 1, minHeight: 48, justifyContent: 'center', borderBottomWidth: 3, borderColor: 'transparent' },
  selected: { borderColor: Theme.primary() },
  label: { fontSize: moderateScale(9), textAlign: 'center' },
});
