import type { App } from './App';

/** As a tap in the list of the member's rewards would, without opening anything. */
export const selectVoucher = (app: App, packageId: string) =>
  app.dispatch('getDetailRewardVoucher', { package: packageId });
