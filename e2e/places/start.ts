import { demoNumbers } from '../../sandbox/demoAccounts';
import { appSettingsOf } from '../../sandbox/features/appSettings';
import type { Places } from '../support/places';
import { button } from '../support/presses';

const welcome = { route: 'ONBOARDING', as: 'nobody' } as const;

export const places: Places = {
  splash: {
    route: 'SPLASHSCREEN',
    as: 'nobody',
    // Held, or the start would move on before the picture is taken.
    before: ({ backend }) => backend.hold('getStatus'),
    shows: 'screen-SplashScreen',
    excuse: 'its call is held, so nothing has failed yet',
  },
  welcome: { ...welcome, shows: 'welcome-slides' },
  accountLost: {
    ...welcome,
    prepare({ app, backend, language }) {
      backend.accounts.get(demoNumbers.active).language_setting = language;
      backend.fail('getProfile', { cutOff: 'before' });
      return app.storeSession();
    },
    shows: ({ page, text }) => page.getByText(text('welcome.accountLost.title')),
    overnight: 'it looks for the account again',
  },
  closedJourney: {
    ...welcome,
    prepare: ({ backend }) => (appSettingsOf(backend.world).maintenanceCode = '10104'),
    open: ({ page }) => page.getByTestId('BtnPackageCreate').click(),
    leave: ({ page, text }) => button(page, text('button.okay')).click(),
    shows: 'partialMaintenance',
  },
  maintenance: {
    ...welcome,
    open: ({ app }) => app.dispatch('setMaintenanceStatus', true),
    leave: ({ app }) => app.dispatch('setMaintenanceStatus', false),
    shows: 'maintenance',
  },
  forcedUpdate: {
    ...welcome,
    open: ({ app }) => app.dispatch('setForceUpdateStatus', true),
    leave: ({ app }) => app.dispatch('setForceUpdateStatus', false),
    shows: 'forceUpdate',
  },
  offline: {
    ...welcome,
    open: ({ app }) => app.call('connection.set', { type: 'none' }),
    leave: ({ app }) => app.call('connection.set', { type: 'wifi' }),
    shows: 'connection-bar',
  },
  consent: {
    route: 'DASHBOARD',
    prepare: ({ backend }) => (backend.accounts.get(demoNumbers.active).user_consent = false),
    shows: 'user-consent',
  },
};
