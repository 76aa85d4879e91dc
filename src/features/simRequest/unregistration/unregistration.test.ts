import { demoNumbers, startTestBackend } from '@test/backend';
import type { OperationName } from '@/api/endpoints';
import { CONST } from '@/config/CONST';
import { AppRouteReset } from '@/navigation/reference';
import { setLanguage } from '@/store/slices/profile';
import { store } from '@/store/store';
import { handleAsync } from '@/utils/values';
import type { Failure } from '../../../../sandbox/core/failures';
import { networkOf } from '../../../../sandbox/features/enrichment';
import { getRereveContent } from './actions';
import { failurePopup } from './popups';
import { SIM_NOT_DETECTED, unregister, validateKelvoNetwork } from './steps';

jest.mock('@/navigation/reference', () => ({
  ...jest.requireActual('@/navigation/reference'),
  AppRouteReset: jest.fn(),
}));

afterEach(() => jest.restoreAllMocks());

const ways = { toForm() {}, toChat() {} };

test('the content is stored in the language of the user, with its steps in order, and outlasts a bad answer', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  store.dispatch(setLanguage('en'));
  await store.dispatch(getRereveContent());
  const stored = store.getState().rereve;
  expect(stored.guide?.map(({ order }) => order)).toEqual([1, 2, 3]);
  expect([stored.reason?.at(-1), stored.tnc]).toEqual(['Another reason', expect.stringContaining('/en/')]);

  backend.failOnce('getRereveContent', { body: { status: 1, data: [] } });
  await expect(store.dispatch(getRereveContent())).rejects.toBe('getRereveContent_err');
  expect(store.getState().rereve).toBe(stored);

  backend.failOnce('getRereveContent', { without: ['data.*.tnc.*.field_lt_url_en'] });
  await store.dispatch(getRereveContent());
  expect(store.getState().rereve.tnc).toContain('/id/');
});

test('a live build takes the number from the mobile network', async () => {
  const backend = await startTestBackend();
  await backend.signIn();
  jest.replaceProperty(CONST, 'activeConfig', 'staging');
  await expect(store.dispatch(validateKelvoNetwork())).rejects.toBe(SIM_NOT_DETECTED);
  networkOf(backend.world).phone = demoNumbers.friend;
  await expect(store.dispatch(validateKelvoNetwork())).resolves.toBe(demoNumbers.friend);
});

test.each<[string, Failure, string, OperationName?]>([
  ['accepted', {}, 'done'],
  ['cut off', { cutOff: 'after' }, 'done'],
  ['cut off on its way', { cutOff: 'before' }, 'generalErrorRereve tryAgain'],
  ['cut off before it is signed', { cutOff: 'before' }, 'generalErrorRereve tryAgain', 'getMathFormula'],
  ["met by a gateway's page", { notJson: true }, 'generalErrorRereve tryAgain'],
  ['met by a server error', { httpStatus: 502 }, 'generalErrorRereve tryAgain'],
  ['refused for its NIK', { body: { status: 0, result_code: 300001 } }, 'prepaidUnRegistration.300001 okay'],
  ['refused for its line', { body: { status: 0, result_code: '300002' } }, 'prepaidUnRegistration.300002 okay'],
  ['refused otherwise', { body: { status: 0, result_code: '9' } }, 'generalErrorRereve chatMiora'],
])('an unregistration that is %s', async (...[, fault, outcome, operation = 'unRegistrationSim']) => {
  const backend = await startTestBackend();
  await backend.signIn();
  jest.mocked(AppRouteReset).mockClear();
  backend.failOnce(operation, fault);
  const body = { nik: '3174055708990003', reason: 'Pindah negara' };
  const [, failure] = await handleAsync(store.dispatch(unregister(body, demoNumbers.active)));

  store.dispatch(failurePopup(failure, ways));
  const { title, leftButtonTitle } = store.getState().popup;
  const shown = `${title} ${leftButtonTitle}`.replace(/popup\.\w+\./g, '');
  expect(failure === undefined ? 'done' : shown).toBe(outcome);
  expect(AppRouteReset).toHaveBeenCalledTimes(outcome === 'done' ? 1 : 0);
});
