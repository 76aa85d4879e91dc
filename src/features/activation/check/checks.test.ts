import { resetStore } from '@test/resetStore';
import { API } from '@/api/API';
import { CONST } from '@/config/CONST';
import { AppRouteNavigate } from '@/navigation/reference';
import { store } from '@/store/store';
import { isWifi } from '@/utils/networkInfo';
import { Permission } from '@/utils/permissions';
import { createActivationCheck } from './checks';

jest.mock('@/navigation/reference');
jest.mock('@/utils/networkInfo');

const popup = () => store.getState().popup;

async function press({ run }: ReturnType<typeof createActivationCheck>) {
  await Promise.all([store.dispatch(run()), jest.advanceTimersByTimeAsync(1500)]);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  resetStore();
});
afterEach(() => jest.useRealTimers());

it.each([
  ['staging', { MSISDN: '62851' }, false, 'default', false],
  ['staging', { MSISDN: '62851' }, true, 'shock', undefined],
  ['staging', {}, false, 'ktp-enrichment-failed', true],
  ['dev', { 'X-MSISDN': '62851' }, true, 'ktp-enrichment-failed', false],
])('in %s, seen as %j with Wi-Fi %s: popup "%s", typed serial %s', async (activeConfig, seen, onWifi, type, typed) => {
  Object.assign(CONST, { activeConfig });
  jest.spyOn(API, 'getEnrichment').mockResolvedValue(seen);
  jest.mocked(isWifi).mockResolvedValue(onWifi);
  await press(createActivationCheck(false, () => {}));

  expect(popup().type).toBe(type);
  popup().onPressLeft?.();
  const opened = typed === undefined ? [] : [['IDENTITYREGISTRATION', { isInputManualSerialNumber: typed }]];
  expect((AppRouteNavigate as jest.Mock).mock.calls).toEqual(opened);
});

it('asks for the location three times, then points to the settings', async () => {
  jest.spyOn(Permission, 'checkPermission').mockResolvedValue('denied');
  jest.spyOn(Permission, 'requestPermission').mockResolvedValue('denied');
  const check = createActivationCheck(true, () => {});
  const offersSettings = [];
  for (let denial = 0; denial < 4; denial++) {
    await press(check);
    offersSettings.push(!popup().isHideLeftButton);
  }
  expect(offersSettings).toEqual([false, false, false, true]);
});
