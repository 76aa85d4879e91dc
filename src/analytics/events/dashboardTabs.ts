/*
 * Maps actions on the dashboard tabs to analytics events. Fixed events come straight from the row
 * factories, while the top-up and menu handlers choose an event name at press time. That choice
 * depends on tab constants shared with the UI, so the comparison and the map lookup must keep
 * using those same constants.
 */
import {
  DASHBOARD_TAB_UPDATES,
  KTAINMENT_TAB_DISCOVER,
  KTAINMENT_TAB_REWARDS,
  KTAINMENT_TAB_SPACE,
} from '@/utils/constants';
import { inProduction } from '../guards';
import type { Fields } from '../params';
import { event, eventWith, openEvent, send } from './rows';

type TopUp = Fields<'credit' | 'quota'> & { activePage?: string };

/**
 * A tab with no entry here is still reported: the lookup falls back to KTainment_play_click.
 */
const KTAINMENT_MENU = new Map([
  [KTAINMENT_TAB_SPACE, 'KTainment_kelvoSpace_click'],
  [KTAINMENT_TAB_REWARDS, 'KTainment_rewards_click'],
  [KTAINMENT_TAB_DISCOVER, 'KTainment_discover_click'],
]);

/**
 * topUp('quota', ...) pressed while activePage is DASHBOARD_TAB_UPDATES sends
 * updates_remainingQuota_click with just the quota value. From another tab it sends
 * buyData_icon_click with neither screen nor fields.
 */
const topUp = (field: 'credit' | 'quota', onUpdates: string, elsewhere: string) =>
  inProduction((record: TopUp) =>
    record.activePage === DASHBOARD_TAB_UPDATES
      ? send(onUpdates, 'DS_TabUpdates', { [field]: record[field] })
      : send(elsewhere),
  );

export const analyticDashboardTabs = {
  onPressUpdatesCarding: eventWith<'type' | 'title' | 'order' | 'category'>('UPT_Carding_click', 'DS_TabUpdates'),
  onPressUpdatesKTCarding: eventWith<'type' | 'title' | 'order'>('UPT_KTCarding_click', 'DS_TabUpdates'),
  onFocusZavez: event('DS_TabZavez', 'DS_TabZavez'),
  onFocusUpdates: eventWith<'credit' | 'quota'>('DS_TabUpdates', 'DS_TabUpdates'),
  onPressKTBanner: openEvent('KT_KTBanner_click', 'DS_TabKtainment'),
  onFocusKtainment: eventWith<'kcoin'>('DS_TabKtainment', 'DS_TabKtainment'),
  onPressTopUpData: topUp('quota', 'updates_remainingQuota_click', 'buyData_icon_click'),
  onPressTopUpCredit: topUp('credit', 'updates_remainingCredit_click', 'buyCredit_icon_click'),
  onPressTopUpTopping: event('buyTopping_icon_click'),
  onPressNavigateKtainment: inProduction((tab: string) =>
    send(KTAINMENT_MENU.get(tab) ?? 'KTainment_play_click', 'KTainment'),
  ),
};
