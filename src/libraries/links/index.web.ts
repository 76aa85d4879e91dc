import Constants from 'expo-constants';
import { offerControls, standInSetting } from '../standIn';
import { createListeners } from '../standIn/listeners';
import type * as Phone from './index';

const WEB_SCHEMES = ['http', 'https'];
const SYSTEM_SCHEMES = ['tel', 'sms', 'mailto', 'geo', 'maps', 'app-settings', 'itms-apps', 'market'];

const setting = standInSetting<{ launchLink?: string; installedApps?: string[] }>('links') ?? {};
const launchLink = setting.launchLink ?? new URLSearchParams(location.search).get('link');
const incoming = createListeners<{ url: string }>();
const opened: string[] = [];

const schemeOf = (link: string) => link.split(':')[0].toLowerCase();
const isOwn = (link: string) => schemeOf(link) === Constants.expoConfig?.scheme;
const isTaken = (link: string) =>
  isOwn(link) || [...WEB_SCHEMES, ...SYSTEM_SCHEMES, ...(setting.installedApps ?? [])].includes(schemeOf(link));

offerControls('links', { receive: (url: string) => incoming.emit({ url }), opened: () => opened });

export const getLaunchLink: typeof Phone.getLaunchLink = async () => launchLink;

export const onIncomingLink: typeof Phone.onIncomingLink = incoming.add;

export const canOpenLink: typeof Phone.canOpenLink = async link => isTaken(link);

export const openLink: typeof Phone.openLink = async link => {
  if (!isTaken(link)) throw new Error('No app opens this link');
  opened.push(link);
  if (isOwn(link)) incoming.emit({ url: link });
  else if (WEB_SCHEMES.includes(schemeOf(link))) open(link, '_blank', 'noopener,noreferrer');
};
