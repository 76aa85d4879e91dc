/*
 * Draws the bar above the transaction and usage lists, and reports which of the two was pressed.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { Analytic } from '@/analytics/Analytic';
import { PageTabs } from '@/components';

const tabs = {
  TRANSACTIONLIST: { label: 'lastUsageActivity.tab.transaction', name: 'TransactionLastActBtn' },
  LASTUSAGEACTIVITY: { label: 'lastUsageActivity.tab.usage', name: 'UsageLastActBtn' },
} as const;

/**
 * Anything but the usage tab is reported as the transaction tab, so a third tab would need a
 * branch of its own.
 */
const report = (tab: string) =>
  tab === 'LASTUSAGEACTIVITY' ? Analytic.onClickTabLastUsage() : Analytic.onClickTabLastTrans();

export function NavbarActivity({ state, navigation }: MaterialTopTabBarProps) {
  return (
    <PageTabs state={state} navigation={navigation} title="history.navbar.listTrx" tabs={tabs} onPressTab={report} />
  );
}
