/*
 * Removes the e-mail address from an account. An activated account asks for a code and submits it;
 * others can use the direct call. Both ways end in `removeEmail`.
 */
import { ok, refuse, type Account, type Feature } from '../kit';
import { oneTimeCodes } from '../oneTimeCodes';

const codes = oneTimeCodes({
  purpose: 'e-mail removal',
  lifetime: 180,
  resendWait: 180,
  maxRequests: 3,
  requestLock: 3600,
  maxWrong: 3,
  wrongLock: 900,
});

/**
 * Needs an entry for each failing outcome of `codes`, since `refusal` looks the number up by the
 * outcome's name.
 */
const statusCodes = { wrong: 3004, expired: 3006, tooManyWrong: 6000, tooManyRequests: 6001, tooSoon: 30600 };

/**
 * Rounds the wait up to whole minutes: 61 seconds are sent as 2, and no wait as 0.
 */
const refusal = (outcome: keyof typeof statusCodes, wait = 0) =>
  refuse(outcome, { status_code: statusCodes[outcome], remaining_time: Math.ceil(wait / 60) });

function removeEmail(account: Account) {
  Object.assign(account, { email: '', source: 'mobile', is_unbinding: 1 });
  return ok();
}

export const unbinding: Feature = {
  signedIn: {
    getUnbindOTP({ world, account }) {
      if (!account.email || !account.phone) return refuse('nothing to remove', { status_code: 20002 });
      const { outcome, wait } = codes.send(world, account.phone);
      return outcome === 'sent' ? ok() : refusal(outcome, wait);
    },

    postUnbindOTPSubmit({ world, account, headers, body }) {
      // Comes before the code check, so a request with an unknown provider doesn't count as a
      // wrong try.
      if (!['google', 'facebook', 'apple'].includes(headers.provider)) return refuse('unknown provider');
      const { outcome, wait } = codes.check(world, account.phone, body.otp);
      return outcome === 'right' ? removeEmail(account) : refusal(outcome, wait);
    },

    getUnbindDelete: ({ account }) =>
      account.account_status === 'activated' ? refuse('a subscriber confirms with a code') : removeEmail(account),
  },
};
