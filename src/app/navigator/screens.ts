import type { ComponentType } from 'react';
import { RouteConstant, type RouteName } from '@/navigation/routes';
import * as screenIndex from '@/indexes/screenIndex';

type ScreenName = keyof typeof screenIndex;

/** As a rule a route shows the screen whose name, in upper case, is its own. These do not. */
const exceptions: Partial<Record<RouteName, ScreenName>> = {
  [RouteConstant.AUTORENEWALSELECTDATA]: 'AutorenewalSelectData',
  AUTORENEWALSUBSCRIPTIONS: 'AutorenewalSubscription',
  CHANGESIMNOKTP: 'DontHaveKtp',
  CHOOSEPACKAGE: 'ChoosePackages',
  DASHBOARDIJOIN: 'DashboardRoduz',
  NONTELCOSHOP: 'NonTelco',
  PAYMENTIJOIN: 'PaymentROduz',
  REDEEMREWARDMONTHVERSARY: 'DetailRewardMonthversary',
  REFERRALQRCODE: 'MyQRCode',
  TOPUPPAGE: 'VodazoPage',
  VOUCHERPAYMAENTIJOIN: 'VoucherPaymentRoduz',
};

/** Reading an entry is what runs a screen's code, so ask only when the screen is visited. */
const screenNamed = (name: ScreenName) => screenIndex[name] as ComponentType;

export function screenOfRoute(route: RouteName): ComponentType {
  const name = exceptions[route] ?? Object.keys(screenIndex).find(entry => entry.toUpperCase() === route);
  return screenNamed(name as ScreenName);
}
