/*
 * Draws the bar for the three quota detail tabs in the light style of `PageTabs`.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { PageTabs } from '@/components';

/**
 * The keys must match the route names of `DetailUsageTabs`, since the shared bar receives both.
 */
const tabs = {
  DETAILDATA: { label: 'button.data', name: 'DetailTab-data' },
  DETAILTOPPING: { label: 'button.addon', name: 'DetailTab-addon' },
  DETAILVOICE: { label: 'button.voice', name: 'DetailTab-voice' },
} as const;

export function NavbarDetailUsage({ state, navigation }: MaterialTopTabBarProps) {
  return <PageTabs isLight state={state} navigation={navigation} title="title.detailUsage" tabs={tabs} />;
}
