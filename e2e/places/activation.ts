import { demoNumbers } from '../../sandbox/demoAccounts';
import { appSettingsOf } from '../../sandbox/features/appSettings';
import { confirmIdentity, enterIdentity } from '../support/activation';
import type { Fixtures, Places } from '../support/places';

const as = demoNumbers.paid;
const form = {
  route: 'IDENTITYREGISTRATION',
  as,
  silence: 'the terms are asked for again when they are opened',
} as const;
const home = {
  route: 'DASHBOARDIJOIN',
  silence: 'the account is known, and each press asks for what it needs',
} as const;

const press =
  (key: Parameters<Fixtures['text']>[0]) =>
  ({ page, text }: Fixtures) =>
    page.getByRole('button', { name: text(key), exact: true }).click();

const filledWith =
  (numbers?: Record<string, string>) =>
  async ({ app, page, language }: Fixtures) => {
    await app.go('IDENTITYREGISTRATION');
    await enterIdentity(page, numbers, language);
  };

export const places: Places = {
  paid: { ...home, as, shows: 'ActivateSIMCard' },
  waiting: { ...home, as: demoNumbers.pendingActivation, shows: 'ActivationTimer' },
  registryDown: {
    route: 'DASHBOARDIJOIN',
    as,
    prepare: ({ backend }) => (appSettingsOf(backend.world).maintenanceCode = '10103'),
    open: press('button.insight.activateSIM'),
    shows: 'ModalDukcapil',
  },
  check: { route: 'ACTIVATESIMCARD', as, shows: 'screen-ActivateSimCard' },
  outOfArea: {
    route: 'ACTIVATESIMCARD',
    as: demoNumbers.paidLocationBound,
    setup: { permissions: { location: 'granted' }, position: { latitude: -6.9175, longitude: 107.6191 } },
    before: ({ app }) => app.go('ACTIVATESIMCARD', { is_lbo: 1 }),
    open: press('lbo.button.activation.check'),
    shows: 'popup',
  },
  form: { ...form, shows: 'Identity-nik' },
  formWithSerial: {
    ...form,
    params: { isInputManualSerialNumber: true },
    shows: 'Identity-serialNumber',
    isLong: true,
  },
  confirmation: { ...form, before: filledWith(), open: () => {}, shows: 'PopupConfirmation' },
  reload: {
    ...form,
    before: filledWith({ nik: '9999000000300004' }),
    open: ({ page, language }) => confirmIdentity(page, language),
    shows: 'ReloadActivation',
  },
  updateNotice: { route: 'PREPAIDREGISTRATION', shows: 'screen-PrepaidRegistration' },
  updated: { route: 'REREGISTERNIKNOKKSUCCESS', shows: 'screen-ReregisterNikNokkSuccess' },
};
