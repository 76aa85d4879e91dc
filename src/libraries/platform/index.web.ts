import { standInSetting } from '../standIn';

// The server's switches know only the two phones, so a browser passes for one of them.
const asked = standInSetting<string>('platform') ?? new URLSearchParams(location.search).get('platform');

export const platformName: 'android' | 'ios' = asked === 'ios' ? 'ios' : 'android';
export const isIos = platformName === 'ios';
export const isAndroid = !isIos;
