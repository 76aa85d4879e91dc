import { demoNumbers, startTestBackend } from '@test/backend';
import { INSIGHT } from '@/store/slices/insight';
import { store } from '@/store/store';
import type { Failure } from '../../../../sandbox/core/failures';
import { canSubmit, isValid, noteOf, withValue, type IdentityForm } from './form';
import { onRegistrationErrorHandler, onReregisterHandler, type Reaction } from './refusals';
import { registrationHandler } from './submit';

const numbers = { nik: '3174055708990003', nokk: '3174050101190007' };

describe('the form', () => {
  const filled: IdentityForm = {
    values: { ...numbers, serialNumber: '' },
    faults: {},
    hasConsent: true,
    hasSerialField: false,
  };
  const withSerial = { ...filled, hasSerialField: true };

  it.each([
    ['complete', filled, true],
    ['with a short NIK', withValue(filled, 'nik', '123'), false],
    ['with a pasted NIK', withValue(filled, 'nik', '3174 0557 0899 0003'), true],
    ['with a letter', withValue(filled, 'nokk', '317405010119000x'), false],
    ['with an empty number', withValue(filled, 'nokk', ''), false],
    ['without consent', { ...filled, hasConsent: false }, false],
    ['with an empty serial field', withSerial, false],
    ['with a short serial number', withValue(withSerial, 'serialNumber', '89620'), true],
  ])('%s can be sent: %#', (_, form, expected) => expect(canSubmit(form, true)).toBe(expected));

  it("keeps the server's note until sixteen digits are typed", () => {
    const refused = { ...filled, faults: { nik: 'text.NIKNOKKInvalid' } } as const;
    expect(isValid(refused, 'nik')).toBe(false);
    expect(noteOf(withValue(refused, 'nik', '317'), 'nik')).toBe('text.NIKNOKKInvalid');
    expect(canSubmit(withValue(refused, 'nik', numbers.nik), true)).toBe(true);
    expect(canSubmit(withValue(refused, 'nokk', numbers.nokk), true)).toBe(false);
  });

  it.each(['nik', 'nokk'] as const)(
    'of two numbers that do not belong together only the %s need be corrected',
    field => {
      const refused = { ...filled, faults: { nik: 'text.NIKNOKKInvalid', nokk: 'text.NIKNOKKInvalid' } } as const;
      expect(canSubmit(withValue(refused, field, numbers[field].slice(1)), true)).toBe(false);
      expect(canSubmit(withValue(refused, field, numbers[field]), true)).toBe(true);
    },
  );
});

describe('a refusal', () => {
  function summary({ popup, faults, needsReload }: Reaction) {
    if (needsReload) return 'reload';
    if (popup) store.dispatch(popup);
    return faults ? Object.keys(faults).join() : store.getState().popup.type;
  }

  it.each([
    [{ result_code: '309999' }, false, 'reload'],
    [{ result_code: '30002' }, false, 'nik,nokk'],
    [{ result_code: 300001 }, false, 'nik'],
    [{ result_code: '300022' }, false, 'niknokk2'],
    [{ result_code: '300015' }, false, 'niknokk3'],
    [{ result_code: '0007' }, false, 'default'],
    [{ result_code: '0007' }, true, 'serialNumber'],
    [{ result_code: '043' }, false, 'ktp-hnr-failed'],
    [{ result_code: '43' }, true, 'niknokk'],
    [{ message: 'no' }, false, 'niknokk'],
    [undefined, false, 'default'],
  ])('of a registration, %j (serial field: %s), gives %s', (failure, hasSerialField, expected) => {
    const controls = { hasSerialField, showSerialField() {}, tryAgain() {} };
    expect(summary(onRegistrationErrorHandler(failure, controls))).toBe(expected);
  });

  it.each([
    [{ code: '300001' }, 'nik'],
    [{ code: 300001 }, 'niknokk'],
    [{ code: '300022' }, 'niknokk'],
    [{ message: 'no' }, 'default'],
  ])('of an update, %j, gives %s', (failure, expected) => expect(summary(onReregisterHandler(failure))).toBe(expected));
});

describe('a registration', () => {
  it.each<Failure>([{ cutOff: 'after' }, { acts: true, notJson: true, httpStatus: 504 }])(
    'of a legacy line counts as sent when its answer is lost by %j, and keeps its numbers',
    async failure => {
      const backend = await startTestBackend();
      await backend.signIn(demoNumbers.legacy);
      backend.failOnce('registrationRoduzLegacySim', failure);
      await store.dispatch(registrationHandler({ ...numbers, isLegacy: true }));
      expect(store.getState().insight).toMatchObject({
        type: INSIGHT.PENDING_ACTIVATION_RODUZ_LEGACY,
        identity: numbers,
      });
    },
  );

  it('loads the order that the home page opened without, and sends nothing when there is none', async () => {
    const backend = await startTestBackend();
    await backend.signIn(demoNumbers.paid);
    backend.failOnce('getOrderDetail', { cutOff: 'before' });
    const register = () => store.dispatch(registrationHandler({ ...numbers, isLegacy: false }));
    await expect(register()).rejects.toBeDefined();
    expect(backend.requests('registrationSim')).toEqual([]);

    await register();
    expect(backend.requests('registrationSim')[0].body.order_id).toBeTruthy();
  });
});
