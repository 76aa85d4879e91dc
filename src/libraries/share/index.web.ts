import { isIos } from '../platform';
import { offerControls, standInSetting } from '../standIn';
import type * as Phone from './index';

type Setting = { outcome?: 'shared' | 'dismissed' | 'failed' };

const setting = { ...standInSetting<Setting>('share') };
const offered: Phone.Shared[] = [];

offerControls('share', { offered: () => offered, set: (change: Setting) => Object.assign(setting, change) });

export const share: typeof Phone.share = async shared => {
  if (setting.outcome === 'failed') throw new Error('The share sheet did not open');
  offered.push(shared);
  if (setting.outcome || !('share' in navigator)) return setting.outcome !== 'dismissed';
  const url = shared.url?.startsWith('http') ? shared.url : undefined;
  return navigator.share({ title: shared.title, text: shared.message, url }).then(
    () => true,
    () => false,
  );
};

export const shareWebPicture: typeof Phone.shareWebPicture = async (address, format, message) => {
  if (isIos) return void (await share({ message }));
  const hasCome = await fetch(address).then(
    ({ ok }) => ok,
    () => false,
  );
  await share(hasCome ? { url: address, type: `image/${format}`, message } : { message });
};
