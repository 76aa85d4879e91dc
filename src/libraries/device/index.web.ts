import { isAndroid } from '../platform';
import { standInSetting } from '../standIn';
import type * as Phone from './index';

const setting = standInSetting<{ apiLevel?: number; uniqueId?: string; language?: string }>('device') ?? {};

export const getApiLevel: typeof Phone.getApiLevel = () => (isAndroid ? (setting.apiLevel ?? 34) : 0);

export const getUniqueId: typeof Phone.getUniqueId = async () => setting.uniqueId ?? 'browser';

export const getDeviceLanguage: typeof Phone.getDeviceLanguage = () =>
  setting.language ?? navigator.languages[0]?.split('-')[0];
