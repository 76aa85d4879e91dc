/*
 * Pays coins for watched videos, up to three a day, and remembers whether the account has
 * registered. Each paid video adds its day to a list, and isAtLimit counts today's entries, so the
 * limit renews itself when the date changes.
 */
import { keptFor, ok, refuse, serverTime, type Account, type Feature } from '../kit';
import { earnCoins } from './loyalty/members';

const COINS_PER_VIDEO = 5;
const MOST_VIDEOS = 3;

const videosOf = keptFor((_: Account) => ({ watchedOn: [] as string[], isRegistered: false }));

const today = () => serverTime().slice(0, 10);

const isAtLimit = (account: Account) =>
  videosOf(account).watchedOn.filter(day => day === today()).length >= MOST_VIDEOS;

export const offerwall: Feature = {
  signedIn: {
    zozeCheckRegisterStatus: ({ account }) => ok({ is_registered: videosOf(account).isRegistered }),
    zozeCheckKcoin: ({ account }) => ok({ is_max_kcoin: isAtLimit(account), kcoin_value: COINS_PER_VIDEO }),

    zozeSaveStatus({ account, body }) {
      // The limit is checked before anything is stored, so a refused video neither earns coins nor
      // registers the account. Without add_kcoin the call only registers.
      if (body.add_kcoin) {
        if (isAtLimit(account)) return refuse('the limit is reached');
        videosOf(account).watchedOn.push(today());
        earnCoins(account, COINS_PER_VIDEO, ['Nonton video', 'Watched a video'], 'coins-video');
      }
      videosOf(account).isRegistered = true;
      return ok({ is_registered: true });
    },
  },
};
