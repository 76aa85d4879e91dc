import type * as screenIndex from '@/indexes/screenIndex';
import { RouteConstant, type RouteName } from '@/navigation/routes';

export type ScreenName = keyof typeof screenIndex;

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

export const screenNameOf = (route: RouteName, screenNames: string[]) =>
  (exceptions[route] ?? screenNames.find(name => name.toUpperCase() === route)) as ScreenName | undefined;
