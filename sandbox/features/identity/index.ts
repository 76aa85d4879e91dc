/*
 * Lets a user sign in through a social provider, or link one to an existing account. A login
 * passes through a chain of single-use secrets: ciamSocmedAuth opens an attempt, the page records
 * a choice in it, getCiamTokenId trades that for a token id, getCiamAuthCode for a code, and
 * getCiamAccessToken for real tokens. Linking uses the same kind of attempt but ends in
 * submitSocialAccountBinding. The secrets wait in the maps of identityOf, and a failed check
 * leaves by a thrown Refusal.
 */
import { internationalNumber, ok, Refusal, refuse } from '../../kit';
import type { Account, Call, Feature, SignedInCall, World } from '../../kit';
import { loginPage, loginPagePath } from './loginPage';
import { identityOf, issue, newSecret, redeem, type Identity } from './state';

const socialProviders = ['google', 'facebook', 'apple'];

/**
 * Throws instead of returning, so helpers can stop a call from any depth; the assertion also
 * narrows the type of what was checked for the lines after it.
 */
function demand(condition: unknown, reason: string): asserts condition {
  if (!condition) throw new Refusal(refuse(reason));
}

const demandApp = ({ headers }: Call) => demand(headers.source === 'app', 'unknown source');

/**
 * The caller gets the authId in the answer, while the redirect address carries only the state.
 * finishAttempt later wants both, which ties the page's result to the caller that began it.
 */
function startAttempt({ world, headers, origin, inLanguage }: Call, linksTo?: Account) {
  const { provider } = headers;
  demand(socialProviders.includes(provider), 'unknown provider');
  const state = newSecret();
  const attempt = { provider, state, choices: new Map(), isEnglish: inLanguage(false, true), linksTo };
  const output = [{ name: 'redirectUrl', value: `${origin}${loginPagePath}?state=${state}` }];
  return { authId: issue(identityOf(world).attempts, attempt), callbacks: [{ type: 'RedirectCallback', output }] };
}

/** Who was chosen on the page, if the callback's query belongs to the caller's own attempt. */
function finishAttempt(call: Call, linksTo?: Account) {
  const { world, headers, query } = call;
  demandApp(call);
  // Redeemed before the checks, so a callback that fails one of them has still used up the attempt
  // and the user must start again.
  const attempt = redeem(identityOf(world).attempts, headers.authid);
  // A login has no linksTo, so an attempt begun for linking cannot finish a login, nor can it
  // finish for another account.
  demand(attempt && attempt.linksTo === linksTo && attempt.provider === headers.provider, 'unknown attempt');
  demand(attempt.state === query.state, 'the callback belongs to another attempt');
  const chosen = attempt.choices.get(query.code);
  // A cancelled page returns an error in place of a code, and that error becomes the reason given.
  demand(chosen, query.error ?? 'unknown code');
  return chosen;
}

/**
 * As with an attempt, the secret is spent even if the provider turns out not to match.
 */
function redeemIdentity(call: Call, issued: Map<string, Identity>, secret: string) {
  demandApp(call);
  const found = redeem(issued, secret);
  demand(found && found.provider === call.headers.provider, 'unknown or used code');
  return found;
}

const withEmail = ({ accounts }: World, email?: string) => accounts.all.find(account => account.email === email);

/**
 * The identity needs a phone or an email: without either, withEmail would compare undefined and
 * could match an account that has no email. getCiamAccessToken turns such identities away first.
 */
function accountFor({ world, inLanguage }: Call, { provider, name, email, phone }: Identity) {
  const join = (fields: Partial<Account>) =>
    world.accounts.add({ ...fields, language_setting: inLanguage('id', 'en') });
  // A login by number returns here, so it leaves the account's source unchanged.
  if (phone) return world.accounts.find(phone) ?? join({ phone: internationalNumber(phone) });
  const account = withEmail(world, email) ?? join({ name, email });
  account.source = provider;
  return account;
}

const tokensFor = (world: World, account: Account) => ({
  access_token: newSecret(),
  refresh_token: world.accounts.issueToken(account),
});

/** A refresh token that has been traded for a new one is dead. */
function renewTokens({ world, account, token }: SignedInCall) {
  world.accounts.revokeToken(token);
  return tokensFor(world, account);
}

export const identity: Feature = {
  pages: { [loginPagePath]: loginPage },

  open: {
    ciamSocmedAuth(call) {
      demandApp(call);
      return ok(startAttempt(call));
    },

    getCiamTokenId: call => ok({ tokenId: issue(identityOf(call.world).tokenIds, finishAttempt(call)) }),

    getCiamAuthCode(call) {
      const { tokenIds, codes } = identityOf(call.world);
      const code = issue(codes, redeemIdentity(call, tokenIds, call.query.csrf));
      return ok(`${call.addressOf('getCiamAccessToken')}?code=${code}`);
    },

    getCiamAccessToken(call) {
      const { world, query } = call;
      const user = redeemIdentity(call, identityOf(world).codes, query.code);
      // The choice without email on the login page ends here, after its code has been spent.
      if (!user.email && !user.phone) return { status: 10001, message: 'email not found' };
      return ok(tokensFor(world, accountFor(call, user)));
    },

    getCiamLogout(call) {
      demandApp(call);
      // Logging out without a token succeeds as well, since there is nothing to revoke.
      if (call.token) call.world.accounts.revokeToken(call.token);
      return ok();
    },
  },

  signedIn: {
    getCiamLogin: ({ account }) => ok(account),

    getCiamProfile: ({ account: { sub, name, email } }) => ok({ sub, name, email }),

    ciamRefreshAccessToken: call => ok(renewTokens(call)),

    getSocialAccountBinding: call => ok(startAttempt(call, call.account), { token: renewTokens(call) }),

    submitSocialAccountBinding(call) {
      const { world, account } = call;
      const { provider, email } = finishAttempt(call, account);
      // Renewed only once the attempt has passed, so a failed callback leaves the old token alive.
      // From here on the old one is dead, so the refusals below must hand over the new one too.
      const token = renewTokens(call);
      if (!email) return refuse('email not found', { code: 422, token });
      // An email that nobody has falls back to the account itself and passes, as does the
      // account's own email.
      if ((withEmail(world, email) ?? account) !== account) return refuse('email already used', { code: 409, token });
      Object.assign(account, { email, source: provider });
      return ok({}, { token });
    },

    unlinkSocialAccountBinding(call) {
      const { account, headers } = call;
      demandApp(call);
      demand(account.source === headers.provider, 'no such account is linked');
      Object.assign(account, { email: '', source: 'mobile' });
      return ok({}, { token: renewTokens(call) });
    },
  },
};
