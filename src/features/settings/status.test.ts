import { startTestBackend, type TestBackend } from '@test/backend';
import { resetStore } from '@test/resetStore';
import { API } from '@/api/API';
import { checkStoreUpdate, installStoreUpdate } from '@/libraries/inAppUpdate';
import { clearPopUp } from '@/store/slices/popup';
import { store } from '@/store/store';
import type { Failure } from '../../../sandbox/core/failures';
import { appSettingsOf } from '../../../sandbox/features/appSettings';
import { getStatus } from './status';

jest.mock('@/libraries/inAppUpdate');
jest.mock('@/navigation/reference', () => ({
  ...jest.requireActual('@/navigation/reference'),
  isInFront: () => true,
}));

const setting = () => store.getState().setting;
const outcomeOf = (skipVersion?: string) => store.dispatch(getStatus({ skipVersion })).catch(reason => reason);

let backend: TestBackend;
let server: ReturnType<typeof appSettingsOf>;

beforeEach(async () => {
  backend = await startTestBackend();
  server = appSettingsOf(backend.world);
  jest.mocked(checkStoreUpdate).mockResolvedValue({ shouldUpdate: false, other: {} });
});

describe('maintenance', () => {
  test.each([
    [10099, 'maintenance', true, false],
    ['10099', 'maintenance', true, false],
    [10100, true, false, true],
    ['10104', true, false, true],
    ['10105', true, false, false],
  ])('code %p', async (code, outcome, isMaintenance, partialMaintenance) => {
    server.maintenanceCode = code;
    expect(await outcomeOf()).toBe(outcome);
    expect(setting()).toMatchObject({ maintenanceCode: String(code), isMaintenance, partialMaintenance });
    expect(setting().partialMaintenanceContent.length > 0).toBe(partialMaintenance);
  });

  test("only this platform's last record counts", async () => {
    const status = [
      { platform: 'android', code: 10099 },
      { platform: 'android', code: 10101 },
      { platform: 'ios', code: 10099 },
    ];
    backend.failOnce('getStatus', { body: { status: 1, data: { status, version: [] } } });
    expect(await outcomeOf()).toBe(true);
    expect(setting().maintenanceCode).toBe('10101');
  });

  test.each([[{}], [[null]]])('the notices %j count as none', async notices => {
    const status = [{ platform: 'android', code: 10104, partial_maintenance_content: notices }];
    backend.failOnce('getStatus', { body: { status: 1, data: { status, version: [] } } });
    await outcomeOf();
    expect(setting().partialMaintenanceContent).toEqual([]);
  });

  test.each<[Failure, unknown]>([
    [{ cutOff: 'before' }, true],
    [{ httpStatus: 503 }, true],
    [{ notJson: true }, true],
    [{ without: ['data.status'] }, true],
    [{ without: ['data.status.*.code'] }, true],
    [{ body: { status: 10099 } }, 'maintenance'],
  ])('it outlasts %j and ends with a normal code', async (failure, outcome) => {
    resetStore({ setting: { isMaintenance: true } });
    backend.failOnce('getStatus', failure);
    expect(await outcomeOf('1.51.0')).toBe(outcome);
    expect(setting().isMaintenance).toBe(true);

    await outcomeOf();
    expect(setting().isMaintenance).toBe(false);
  });

  test('it stops a request for the payment methods before that is sent', async () => {
    await backend.signIn();
    server.maintenanceCode = '10099';
    await expect(API.getPaymentList()).rejects.toBe('maintenance');
    expect(backend.requests('getPaymentList')).toEqual([]);
  });
});

describe('a newer version', () => {
  const forced = { is_force_update: true, is_soft_update: true };

  test.each([
    [{ version: '1.52.0', build: 1, ...forced }, 'force_update', true, false, '1.52.0'],
    [{ build: '993', is_soft_update: true }, true, false, true, '1.51.0'],
    [{ version: '1.52.0' }, true, false, false, '1.52.0'],
    [{ build: 992, ...forced }, true, false, false, ''],
    [{ version: '1.52.0', build: null, ...forced }, true, false, false, ''],
  ])('%j', async (latest, outcome, isForceUpdate, isOptionalUpdate, nextVersion) => {
    server.latestVersion = latest;
    expect(await outcomeOf('1.51.0')).toBe(outcome);
    expect(setting()).toMatchObject({ isForceUpdate, isOptionalUpdate, nextVersion });
  });

  test('is looked for only with skipVersion, and no longer forced once it is withdrawn', async () => {
    server.latestVersion = { version: '1.52.0', ...forced };
    expect(await outcomeOf()).toBe(true);
    await outcomeOf('1.51.0');

    server.latestVersion = {};
    await outcomeOf();
    backend.failOnce('getStatus', { httpStatus: 500 });
    await outcomeOf('1.51.0');
    expect(setting().isForceUpdate).toBe(true);
    await outcomeOf('1.51.0');
    expect(setting().isForceUpdate).toBe(false);
  });

  test('that is already downloaded is offered for installing once, and at each check while it is forced', async () => {
    server.latestVersion = { version: '1.52.0', is_soft_update: true };
    jest.mocked(checkStoreUpdate).mockResolvedValue({ shouldUpdate: false, other: { status: 11 } });
    expect(await outcomeOf('1.51.0')).toBe(true);
    expect(setting()).toMatchObject({ isForceUpdate: false, isNewUpdateAvailable: true });

    store.getState().popup.onPressLeft?.();
    expect(installStoreUpdate).toHaveBeenCalledTimes(1);

    for (const isForced of [false, true, true]) {
      server.latestVersion = { version: '1.52.0', is_force_update: isForced };
      store.dispatch(clearPopUp());
      expect(await outcomeOf('1.51.0')).toBe(true);
      expect(store.getState().popup.isShow).toBe(isForced);
    }
  });
});
