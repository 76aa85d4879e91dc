import type { App } from './App';

export const receiveCommunityLink = (app: App, thread = '') =>
  app.call('links.receive', `${app.origin}/deeplink?type=kelvospace&url=${thread}`);

export const openHub = (app: App, url?: string) => app.go('KTAINMENTDETAIL', { screen: 'KELVOSPACE', params: { url } });

export const forumWindow = (app: App) => app.page.frameLocator('iframe[title="In-app browser"]');
