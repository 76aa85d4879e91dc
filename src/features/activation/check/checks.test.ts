import { resetStore } from '@test/resetStore';
import { API } from '@/api/API';
import { CONST } from '@/config/CONST';
import { PositionError } from '@/libraries/position/failures';
import { AppRouteNavigate } from '@/navigation/reference';
import { store } from '@/store/store';
import * as location from '@/utils/location';
import { isWifi } from '@/utils/networkInfo';
import { Permission } from '@/utils/permissions';
import { createActivationCheck } from './checks';

jest.mock('@/navigation/reference');
jest.mock('@/utils/networkInfo');

const popup = () => store.getState().popup;

async function press({ check }: ReturnType<typeof createActivationCheck>) {
  await Promise.all([store.dispatch(check(() => {})), jest.advanceTimersByTimeAsync(1500)]);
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
  ['staging', {}, true, 'shock', undefined],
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

it.each<[string, unknown, string]>([
  ['says that the place is outside', { status: 1, data: { status: false } }, 'activate-sim-outside-coverage-area'],
  ['refuses', { status: 0 }, 'area_unknown'],
  ['does not answer', undefined, 'area_unknown'],
])('a server that %s is not taken for another', async (_, answer, outcome) => {
  jest.spyOn(Permission, 'checkPermission').mockResolvedValue('granted');
  jest.spyOn(location, 'checkIfLocationMocked').mockResolvedValue();
  jest.spyOn(location, 'requestGetLocation').mockResolvedValue({ coords: { latitude: 1, longitude: 2 } } as never);
  jest.spyOn(API, 'getEnrichment').mockResolvedValue({ MSISDN: '62851' });
  jest.spyOn(API, 'lboLocation').mockRejectedValue('network error');
  jest.spyOn(API, 'lboValidate').mockImplementation(async () => answer ?? Promise.reject('network error'));
  jest.mocked(isWifi).mockResolvedValue(false);
  const { check } = createActivationCheck(true, () => {});
  const [, ending] = await Promise.all([
    jest.advanceTimersByTimeAsync(2000),
    store.dispatch(check(() => {})).then(
      () => popup().type,
      (failure: unknown) => failure,
    ),
  ]);
  expect(ending).toBe(outcome);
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

it('goes on by itself once the location was switched on from its popup', async () => {
  jest.spyOn(Permission, 'checkPermission').mockResolvedValue('granted');
  jest.spyOn(location, 'checkIfLocationMocked').mockResolvedValue();
  jest.spyOn(location, 'requestGetLocation').mockImplementation(async asked => {
    if (!asked?.showLocationDialog) throw new PositionError('switchedOff');
    return { coords: { latitude: 1, longitude: 2 } };
  });
  jest.spyOn(API, 'lboLocation').mockRejectedValue('network error');
  const findNumber = jest.spyOn(API, 'getEnrichment').mockResolvedValue({});
  const { check } = createActivationCheck(true, () => {});
  const press = (isAsked?: boolean) => store.dispatch(check(press, isAsked)).catch(() => {});

  await press();
  expect(findNumber).not.toHaveBeenCalled();
  popup().onPressRight?.();
  await jest.advanceTimersByTimeAsync(2000);
  expect(findNumber).toHaveBeenCalledTimes(1);
});
