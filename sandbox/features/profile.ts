import { keptFor, ok, refuse, type Account, type Feature } from '../kit';

/** The part of the membership that comes with the user record of a subscriber. */
export const loyaltyOf = keptFor((_: Account) => ({
  level: '2',
  exp_lv: 1250,
  kcoin: 480,
  kstamp: 12,
}));

export const profile: Feature = {
  signedIn: {
    getProfile: ({ account }) =>
      ok({ ...account, ...(account.account_status === 'activated' && { loyalty: loyaltyOf(account) }) }),

    changeOtpSetting({ account, body }) {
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
      if (account) account.language_setting = language;
      return ok();
    },
  },
};
