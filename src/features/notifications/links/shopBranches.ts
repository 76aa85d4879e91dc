import { AppRoutePush, AppRoutePushStack } from '@/navigation/reference';
import { homeRouteOf, RouteConstant, runtimeRoute } from '@/navigation/routes';
import { store } from '@/store/store';
import { PACKAGE, TOPPING } from '@/utils/constants/orders';
import { ownEntry } from '@/utils/values';
import { isFromInbox } from './conditions';
import { shopEntry, type ShopTab } from './shopEntry';
import type { LinkRun } from './types';

const PLAN_TOP_UP_MESSAGE = '55';
const CREDIT_TOP_UP_MESSAGE = '60';

const tabOfKind: Record<string, ShopTab> = { [PACKAGE]: 'VODAZOPACKAGE', [TOPPING]: 'VODAZOTOPPING' };

/** A message of the server's about a plan or the credit that runs out. */
export function openTopUpMessage({ messageId, planId }: LinkRun['params']) {
  if (messageId !== PLAN_TOP_UP_MESSAGE && messageId !== CREDIT_TOP_UP_MESSAGE) return;
  const { productType } = store.getState().products;
  const activeTab = messageId === PLAN_TOP_UP_MESSAGE && planId ? (ownEntry(productType, planId) ?? PACKAGE) : 'credit';
  const { params } = shopEntry(tabOfKind[activeTab] ?? 'VODAZOCREDIT', { params: { activeTab } });
  AppRoutePush(runtimeRoute(RouteConstant.TOPUPPAGE), params);
}

export const openPackages = ({ params }: LinkRun) => AppRoutePushStack([shopEntry('VODAZOPACKAGE', params)]);

export const openToppings = ({ params }: LinkRun) => AppRoutePushStack([shopEntry('VODAZOTOPPING', params)]);

export const openToppingsFromHome = ({ params, profile }: LinkRun) =>
  AppRoutePushStack([{ name: homeRouteOf(profile) }, shopEntry('VODAZOTOPPING', params)]);

export const openAutorenewal =
  (screen: 'AUTOREENEWALSELECTDATA' | 'AUTORENEWALSELECTTOPPING') =>
  ({ params }: LinkRun) =>
    AppRoutePushStack([
      { name: runtimeRoute('AUTORENEWALPACKAGES'), params: { screen, params: { planId: params.planId } } },
    ]);

export function openSubscriptions(run: LinkRun) {
  const subscriptions = { name: runtimeRoute(RouteConstant.AUTORENEWALSUBSCRIPTIONS), params: run.params };
  if (isFromInbox(run)) return AppRoutePush(subscriptions.name, subscriptions.params);
  const home = { name: runtimeRoute(homeRouteOf(run.profile)), params: { screen: RouteConstant.USAGEPLAN } };
  AppRoutePushStack([home, subscriptions]);
}
