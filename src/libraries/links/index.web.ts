import Constants from 'expo-constants';
import { localBackendOrigin } from '../localBackend';
import { offerControls, standInSetting } from '../standIn';
import { createListeners } from '../standIn/listeners';
import { showOtherApp } from '../standIn/otherApp';
import type * as Phone from './index';

const WEB_SCHEMES = ['http', 'https'];
const SYSTEM_SCHEMES = ['tel', 'sms', 'mailto', 'geo', 'maps', 'app-settings', 'itms-apps', 'market'];
const WALLET_SCHEMES = ['gojek', 'shopeeid', 'linkaja', 'danaid', 'danaidsandbox', 'jenius'];

const setting = standInSetting<{ launchLink?: string; installedApps?: string[] }>('links') ?? {};
const byHand = new URLSearchParams(location.search);
const launchLink = setting.launchLink ?? byHand.get('link');
/**
 * With `?apps=gojek,jenius` only these two wallets count as installed; without setting or query,
 * all in the list do.
 */
const installedApps = setting.installedApps ?? byHand.get('apps')?.split(',') ?? WALLET_SCHEMES;
const incoming = createListeners<{ url: string }>();
const opened: string[] = [];

const schemeOf = (link: string) => link.split(':')[0].toLowerCase();
const isOwn = (link: string) => schemeOf(link) === Constants.expoConfig?.scheme;
const isTaken = (link: string) =>
  isOwn(link) || [...WEB_SCHEMES, ...SYSTEM_SCHEMES, ...installedApps].includes(schemeOf(link));

/** The local backend plays the wallet apps, on its pages under "/apps". */
function otherAppPage(link: string) {
  const apps = `${localBackendOrigin()}/apps/`;
  if (link.startsWith(apps)) return link;
  return WALLET_SCHEMES.includes(schemeOf(link)) ? apps + schemeOf(link) : undefined;
}

offerControls('links', {
  receive: (url: string) => incoming.emit({ url }),
  open: (link: string) => openLink(link),
  opened: () => opened,
});

export const getLaunchLink: typeof Phone.getLaunchLink = async () => launchLink;

export const onIncomingLink: typeof Phone.onIncomingLink = incoming.add;

export const canOpenLink: typeof Phone.canOpenLink = async link => isTaken(link);

export const openLink: typeof Phone.openLink = async link => {
  // Thrown before the link is noted, so `opened` holds no refused links.
  if (!isTaken(link)) throw new Error('No app opens this link');
  opened.push(link);
  const appPage = otherAppPage(link);
  // The order matters: a backend page under '/apps' is also a web link and must be caught before
  // the last case. Of the addresses that such a page hands back, only the app's own are passed on.
  if (isOwn(link)) incoming.emit({ url: link });
  else if (appPage) showOtherApp(appPage, url => isOwn(url) && incoming.emit({ url }));
  else if (WEB_SCHEMES.includes(schemeOf(link))) open(link, '_blank', 'noopener,noreferrer');
};
