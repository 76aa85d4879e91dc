// Setting: `{ video: 'closed' | 'missing', seconds, offers: [] }`. A video runs five seconds, in a journey half a one.
// Controls: `finish`, `close` and `fail` end the video that is playing.
import { onBack } from '../back';
import { isDriven, offerControls, standInSetting } from '../standIn';
import type * as Phone from './index';

type Ending = 'watched' | 'closed' | 'missing';

const setting = standInSetting<{ video?: Ending; seconds?: number; offers?: unknown[] }>('offerwall') ?? {};
const videoOffer = { type: 'video' };
let userId: string | undefined;
let end: ((ending: Ending) => void) | undefined;

offerControls('offerwall', {
  finish: () => end?.('watched'),
  close: () => end?.('closed'),
  fail: () => end?.('missing'),
});

const centred = 'display:flex;flex-direction:column;align-items:center;justify-content:center;gap:24px';

/** The partner's full screen. With `seconds` it plays that long and ends by itself. */
function showPartner(title: string, seconds?: number) {
  const cover = document.createElement('div');
  cover.dataset.testid = 'PartnerScreen';
  cover.style.cssText = `position:fixed;inset:0;z-index:10000;background:#0c1219;color:#fff;font:600 18px sans-serif;${centred}`;
  const close = Object.assign(document.createElement('button'), { textContent: '×', ariaLabel: 'Close' });
  close.style.cssText =
    'position:absolute;top:0;right:0;padding:16px;border:0;background:none;color:#fff;font-size:28px';
  close.onclick = () => end?.('closed');
  const bar = document.createElement('div');
  bar.style.cssText = 'position:absolute;left:0;bottom:0;height:6px;background:#00bcf1';
  cover.append(close, title, bar);
  document.body.append(cover);

  const backKey = onBack(() => {
    end?.('closed');
    return true;
  });
  const timer = seconds === undefined ? undefined : setTimeout(() => end?.('watched'), seconds * 1000);
  if (seconds) bar.animate({ width: ['0', '100%'] }, seconds * 1000);

  return new Promise<Ending>(resolve => {
    end = ending => {
      end = undefined;
      clearTimeout(timer);
      backKey.remove();
      cover.remove();
      resolve(ending);
    };
  });
}

export const hasOfferwall: typeof Phone.hasOfferwall = () => true;

export const offerwallAccount: typeof Phone.offerwallAccount = () => ({
  init: async () => true,
  async getUser() {
    if (!userId) throw new Error('Not Authorized');
    return { id: userId };
  },
  registerUser: async id => (userId = id),
  registerFcmKey: async () => true,
  checkAdConsent: async () => true,
});

export const updateUserProfile: typeof Phone.updateUserProfile = async () => true;

export const getOffers: typeof Phone.getOffers = async () => ({ offerWall: setting.offers ?? [videoOffer] });

export const getVideoOffer: typeof Phone.getVideoOffer = async () => videoOffer;

export const openOfferWallContent: typeof Phone.openOfferWallContent = async () => {
  if ((await showPartner("The partner's missions")) === 'missing') throw new Error('There are no missions to show');
};

export const openRewardedVideo: typeof Phone.openRewardedVideo = async () => {
  const ending =
    setting.video ?? (await showPartner("▶ The partner's video", setting.seconds ?? (isDriven() ? 0.5 : 5)));
  if (ending === 'missing') throw new Error('There is no video to show');
  return ending === 'watched';
};
