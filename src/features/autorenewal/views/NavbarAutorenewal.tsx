/*
 * Draws the tab bar of a material top tab navigator, with an underline in the active tab. The bar
 * is positioned absolutely and takes no room in the layout, so screens must start below it by
 * themselves. It is 48 units high against the 64 of the exported height, which leaves a gap of 16
 * before scaling.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { View } from 'react-native';
import { BarTab, Color, moderateScale, sheet, Theme } from '@/components';
import { RouteConstant } from '@/navigation/routes';
import { tabsOf } from '@/navigation/tabBar';

/** The tabs begin below it: the bar lies over them. */
export const TABS_HEIGHT = moderateScale(64);

/**
 * Keyed by the tab's label, not its name; a label without an entry gives a tab with no text.
 */
const labels: Record<string, string | undefined> = {
  [RouteConstant.AUTORENEWALSELECTDATA]: 'title.package',
  AUTORENEWALSELECTTOPPING: 'title.topping',
};

export function NavbarAutorenewal(props: MaterialTopTabBarProps) {
  return (
    <View role="tablist" style={styles.bar}>
      {tabsOf(props).map(tab => (
        <BarTab key={tab.key} tab={tab} text={labels[tab.label]} testID={`AutorenewalTab-${tab.name}`}>
          {tab.isActive && <View style={styles.underline} />}
        </BarTab>
      ))}
    </View>
  );
}

const styles = sheet({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    height: moderateScale(48),
    backgroundColor: Theme.light,
    borderBottomWidth: 1,
    borderBottomColor: Color.grey25,
  },
  underline: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 2, backgroundColor: Theme.primary() },
});
