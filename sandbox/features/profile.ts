/*
 * Shows and changes the profile of an account, including its photo, language and OTP setting.
 * updateProfile writes to the account itself but keeps an uploaded photo beside it, and stores an
 * address in picture that leads to the photos page, where the upload is read back. getProfile
 * first brings the account up to date and then answers with its fields, a picture and, for
 * activated accounts, the loyalty level.
 */
import type { Upload } from '../core/types';
import { demoNumbers, file, json, keptFor, ok, refuse, type Account, type Call, type Feature } from '../kit';
import { activateIfDue } from './activation/state';
import { sitePicture } from './appSettings';
import { membershipAnswer } from './loyalty/levels';
import { mediaPicture } from './media';
import { ordersOf } from './orders/state';

const uploadsOf = keptFor((_: Account): { photo?: Upload } => ({}));

/**
 * Matches names such as receiver_name or home_latlong, which together make up the address.
 */
const isAddressField = (name: string) => /^receiver_|_latlong$/.test(name);

const demoPortrait = (call: Pick<Call, 'origin'>, { phone }: Account) =>
  phone === demoNumbers.active ? mediaPicture(call, 'avatar-1') : '';

export const profile: Feature = {
  pages: {
    '/photos/:account'({ world, params }) {
      // An unknown account and an account without an upload both end in the 404 below.
      const account = world.accounts.all.find(({ id }) => String(id) === params.account);
      const photo = account && uploadsOf(account).photo;
      return photo ? file(photo.type, photo.content) : json(refuse('no such photo'), 404);
    },
  },
  signedIn: {
    getProfile({ account, ...call }) {
      // Has to run before the account is spread into the answer, which would otherwise show the
      // state from before the activation.
      activateIfDue(call.world, account);
      // The status tells when the time of an order has run out.
      ordersOf(account);
      return ok({
        ...account,
        picture: account.picture || demoPortrait(call, account),
        ...(account.account_status === 'activated' && { loyalty: membershipAnswer(call, account) }),
      });
    },

    getBackgroundProfile: call => ({ status: 1, bg_url: sitePicture(call, 'banner') }),

    updateProfile({ account, body, files, origin }) {
      if (!body.name) return refuse('name is missing');
      // Both checks come before the first change, so a refused update leaves the account as it
      // was.
      if (files.file && !/^image\/(jpe?g|png|webp)$/.test(files.file.type)) return refuse('the file is no photo');

      account.name = String(body.name);
      if (body.birthdate) account.birth_date = String(body.birthdate);
      const address = Object.keys(body)
        .filter(isAddressField)
        .map(name => [name, String(body[name])]);
      // The address is replaced as a whole: fields left out of the request are gone afterwards,
      // while a request without address fields keeps the old one.
      if (address.length > 0) account.address_information = Object.fromEntries(address);
      if (files.file) {
        uploadsOf(account).photo = files.file;
        // A new address, since the phone keeps what it has loaded.
        account.picture = `${origin}/photos/${account.id}?at=${Date.now()}`;
      }
      return ok();
    },

    changeOtpSetting({ account, body }) {
      // The setting must be the number 0 or 1; the text '1' fails.
      if (body.otp_setting !== 0 && body.otp_setting !== 1) return { status: 'failed' };
      account.otp_setting = body.otp_setting;
      return { status: 'succeed' };
    },

    setRateStatus({ account, body }) {
      if (!body.transaction_id) return refuse('transaction_id is missing');
      account.is_rated = 1;
      return ok();
    },
  },
  guests: {
    changeLanguage({ account, body: { language_setting: language } }) {
      if (language !== 'id' && language !== 'en') return refuse('unknown language');
      // A guest may have no account, in which case the choice is accepted but not stored.
      if (account) account.language_setting = language;
      return ok();
    },
  },
};
