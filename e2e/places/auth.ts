import { demoNumbers } from '../../sandbox/demoAccounts';
import { appSettingsOf } from '../../sandbox/features/appSettings';
import type { Places } from '../support/places';
import { button } from '../support/presses';

const menu = { route: 'AUTHMENU', silence: 'the start has told which logins there are' } as const;

export const places: Places = {
  login: { ...menu, as: 'nobody', params: { isLogin: true }, shows: 'btnlogingoogle' },
  signUp: { ...menu, as: 'nobody', shows: 'btnlogingoogle' },
  loginAgain: { ...menu, params: { isRelogin: true }, shows: 'btnlogingoogle' },
  restricted: {
    route: 'AUTHMENU',
    as: 'nobody',
    prepare: ({ backend }) => (appSettingsOf(backend.world).switches.LOGIN_FACEBOOK = false),
    before: ({ app }) => app.go('AUTHMENU', { isLogin: true }),
    open: ({ page }) => page.getByTestId('btnloginfacebook').click(),
    shows: 'popup',
  },
  joinPrompt: {
    route: 'MEMBERSHIPSTATUSGUEST',
    as: 'guest',
    before: ({ app }) => app.go('MEMBERSHIPSTATUSGUEST'),
    open: ({ page }) => page.getByTestId('TierFooter').click(),
    shows: 'popup',
  },
  number: { route: 'MSISDNAUTH', as: 'nobody', params: { isLogin: true }, shows: 'PhoneNumberInput' },
  code: {
    route: 'MSISDNAUTH',
    as: 'nobody',
    async before({ app, page }) {
      await app.go('MSISDNAUTH', { isLogin: true });
      await page.getByTestId('PhoneNumberInput').fill(demoNumbers.active);
    },
    open: ({ page }) => page.getByRole('button', { name: /^(Lanjut|Next|Continue)$/ }).click(),
    shows: 'CodeInput',
  },
  provider: {
    route: 'SOCMEDAUTH',
    as: 'nobody',
    setup: { inAppBrowser: { isAvailable: false } },
    before: ({ app }) => app.go('AUTHMENU', { isLogin: true }),
    open: ({ page }) => page.getByTestId('btnlogingoogle').click(),
    shows: ({ page }) => page.getByTestId('webView').contentFrame().getByRole('link', { name: 'Sari' }),
  },
  linkedAccount: { route: 'UNBINDLIST', shows: ({ page }) => page.getByText('sari.wulandari@example.com') },
  unbindConditions: {
    route: 'UNBINDLIST',
    before: ({ app }) => app.go('UNBINDLIST'),
    open: ({ page, text }) => button(page, text('ubindAccount.unbindList.remove')).click(),
    shows: 'UnbindConditions',
  },
  unbindCode: { route: 'UNBINDOTP', shows: 'CodeInput' },
  unbound: {
    route: 'UNBINDSUCCESS',
    open: ({ app }) => app.call('navigation.AppRouteReset', { routes: [{ name: 'UNBINDSUCCESS' }] }),
    shows: ({ page, text }) => page.getByText(text('ubindAccount.unbindSuccess.title')),
    async leave({ app, page, text }) {
      await button(page, text('ubindAccount.button.ok')).click();
      await app.expectStack('ONBOARDING');
    },
  },
};
