/*
 * Logs a phone number in with a one-time code and tells which operator a number belongs to. getOTP
 * sends the code and opens an attempt, whose id the app must send back with the code to sendOTP.
 * The attempt ids are kept per world under the international form of the number, the same form the
 * codes are sent and checked with. A correct code ends the attempt and yields a token, for the
 * account if there is one, otherwise for the bare number.
 */
import { file, internationalNumber, json, keptFor, ok, pathOf, Refusal, refuse, settings } from '../kit';
import type { Call, Feature, World } from '../kit';
import { oneTimeCodes, type CodeRules } from '../oneTimeCodes';
import { issueNumberTokenId, newSecret } from './identity/state';

const rules: CodeRules = {
  purpose: 'login',
  lifetime: 300,
  resendWait: 60,
  maxRequests: 3,
  requestLock: 86_400,
  maxWrong: 3,
  wrongLock: 900,
};

const codes = oneTimeCodes(rules);

/** The one attempt of each number whose id the code check accepts. */
const attemptsOf = keptFor((_: World) => new Map<string, string>());

/**
 * The first match wins, so the order matters: 0851 fits the second pattern as well and would count
 * as Solvara if Kelvo came later. Numbers starting with 080, 084 or 086 fit none, and numberOf
 * refuses them.
 */
const operators = [
  { name: 'Kelvo', prefix: /^0851/, colour: '#00bcf1' },
  { name: 'Solvara', prefix: /^08[125]/, colour: '#f48120' },
  { name: 'Nusantel', prefix: /^08[3789]/, colour: '#987bc6' },
];

const operatorOf = (number: string) => operators.find(({ prefix }) => prefix.test(number));

const logoPath = `${pathOf('URL_CMS')}/operators`;

const logo = (colour: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48" width="48" height="48">
  <circle cx="24" cy="24" r="24" fill="${colour}"/>
  <path d="M15 33v-5M24 33V22M33 33V15" stroke="#fff" stroke-width="5" stroke-linecap="round"/>
</svg>`;

const limitTypes = { tooSoon: 'attempt', tooManyRequests: 'total', tooManyWrong: 'validation' };

const limit = (outcome: keyof typeof limitTypes, wait: number) =>
  refuse(outcome, { type: limitTypes[outcome], next_request: wait, max_retry: rules.maxRequests });

/**
 * Expects the local form, a 0 and 9 to 12 more digits, since the operator patterns start with 0.
 * Callers get the international form back and have to use the header again to ask for the
 * operator.
 */
function numberOf({ headers }: Call) {
  if (headers['x-special-login'] !== settings.HEADER_X_SPECIAL_LOGIN) {
    throw new Refusal(json(refuse('wrong X-Special-Login'), 403));
  }
  const { msisdn = '' } = headers;
  if (!/^0\d{9,12}$/.test(msisdn) || !operatorOf(msisdn)) throw new Refusal(refuse('SMS not sent'));
  return internationalNumber(msisdn);
}

/**
 * Replaces the number's earlier id, so the app has to go on with the one from the latest answer.
 */
function openAttempt(world: World, phone: string) {
  const authId = newSecret();
  attemptsOf(world).set(phone, authId);
  return { authId };
}

const failure = (code: number, message: object) => ({ status: 0, code, message });

export const phoneLogin: Feature = {
  pages: Object.fromEntries(
    operators.map(({ name, colour }) => [`${logoPath}/${name}.svg`, () => file('image/svg+xml', logo(colour))]),
  ),

  open: {
    // The icon address must match the path under which pages serves the logo; both are built from
    // logoPath and the operator's name.
    getPhoneProvider({ path, origin }) {
      const name = operatorOf(path)?.name;
      return name ? ok({ name, icon: `${origin}${logoPath}/${name}.svg` }) : refuse('not found');
    },

    getOTP(call) {
      const { world, headers } = call;
      const phone = numberOf(call);
      // A Kelvo number has to belong to an account already, while numbers of the other operators
      // may go on without one.
      if (operatorOf(headers.msisdn)?.name === 'Kelvo' && !world.accounts.find(phone)) {
        return refuse('Cannot send OTP to Kelvo number');
      }
      const { outcome, wait } = codes.send(world, phone);
      // When a limit stops the sending, no new attempt is opened and the id given out before stays
      // valid.
      return outcome === 'sent' ? ok(openAttempt(world, phone), { next_request: wait }) : limit(outcome, wait);
    },

    sendOTP(call) {
      const { world, headers, inLanguage } = call;
      const phone = numberOf(call);
      // Comes before the code check, so a request with an outdated id does not reach it.
      if (!headers.authid || headers.authid !== attemptsOf(world).get(phone)) {
        return failure(401, { reason: 'Authentication failed' });
      }

      const { outcome, wait } = codes.check(world, phone, headers.otp);
      // A wrong code also renews the id: the next try needs the authId from this answer, and the
      // old one now gets a 401.
      if (outcome === 'wrong') return failure(200, openAttempt(world, phone));
      if (outcome === 'expired') return failure(408, { reason: 'Session timeout' });
      if (outcome === 'tooManyWrong') return limit(outcome, wait);

      // The outcomes that fail have returned by now. Removing the attempt makes its id good for
      // one login.
      attemptsOf(world).delete(phone);
      const account = world.accounts.find(phone);
      // The app speaks the account's language after a login, and whoever tries the demo has just chosen one.
      if (account) account.language_setting = inLanguage('id', 'en');
      // isUserToken tells the app which of the two kinds of token it has received.
      const tokenId = account ? world.accounts.issueToken(account) : issueNumberTokenId(world, phone);
      return ok({}, { tokenId: { tokenId, isUserToken: Boolean(account) } });
    },
  },
};
