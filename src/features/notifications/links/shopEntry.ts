import { runtimeRoute } from '@/navigation/routes';

export type ShopTab = 'VODAZOPACKAGE' | 'VODAZOTOPPING' | 'VODAZOCREDIT';

// An open shop merges what it is given, and would follow its former link again.
const NO_LINK = { type: '', planId: '', promoCategory: '', slugType: '', slugValue: '', lboPackage: null };

/** The shop on one of its tabs. A link's own parameters win. */
export const shopEntry = (screen: ShopTab, params: object = {}) => ({
  name: runtimeRoute('TOPUPPAGE'),
  params: { ...NO_LINK, screen, ...params },
});
