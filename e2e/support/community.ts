import type { App } from './App';

export const receiveCommunityLink = (app: App, thread = '') =>
  app.call('links.receive', `${app.origin}/deeplink?type=kelvospace&url=${thread}`);
