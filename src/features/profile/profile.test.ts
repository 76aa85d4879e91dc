/*
 * Checks the profile's rules for birthdays, names and menu rows, mostly as plain functions with
 * tables of cases. The last test goes through the store and the test backend, to see that a saved
 * draft comes back unchanged.
 */
import { demoNumbers, startTestBackend } from '@test/backend';
import { sampleAddress } from '@test/orderSamples';
import { resetStore } from '@test/resetStore';
import { store } from '@/store/store';
import { addressOf } from './editing/address';
import { corrected, isWholeDate, joinDate, splitDate } from './editing/birthDate';
import { editedName, nameFault } from './editing/name';
import { saveProfile } from './editing/saving';
import { shownRows } from './menu';

/**
 * Months count from zero, so this is 20 May 2026. It is passed in to keep the cases independent of
 * the clock.
 */
const today = new Date(2026, 4, 20);

// A future year becomes this year less three: 2026 - 3 = 2023. Within the current year, month and
// day are held at today's. Parts still being typed, such as the month '0' or the year '19', stay
// as they are.
test.each([
  ['2099-04-10', '2023-04-10'],
  ['1850-04-10', '1900-04-10'],
  ['1901-04-10', '1901-04-10'],
  ['2026-11-10', '2026-05-10'],
  ['2026-05-28', '2026-05-20'],
  ['1999-13-00', '1999-12-01'],
  ['2023-02-31', '2023-02-28'],
  ['2024-02-31', '2024-02-29'],
  ['1900-02-31', '1900-02-28'],
  ['1999-0-31', '1999-0-31'],
  ['2-02-29', '2-02-29'],
  ['19--', '19--'],
])('a birthday typed as %s becomes %s', (typed, expected) => {
  expect(joinDate(corrected(splitDate(typed), today))).toBe(expected);
});

// The second text lacks a digit in its month, and the third names a day that February does not
// have.
test('only a whole date of the calendar is sent', () => {
  const texts = ['1999-08-17', '1999-8-17', '1999-02-30', '1999-00-10', '--', '', '1999-08-'];
  expect(texts.filter(isWholeDate)).toEqual(['1999-08-17']);
});

// Thirty letters after 29 fall back on the held name. Thirty-nine after 40 are also too many, but
// the name got shorter, so the edit stands.
test.each([
  ['Sari W.', 'Sari', 'Sari W'],
  ['.Sari!', 'Sari', '.Sari!'],
  ['a'.repeat(30), 'a'.repeat(29), 'a'.repeat(29)],
  ['a'.repeat(39), 'a'.repeat(40), 'a'.repeat(39)],
])('the name %s after %s is held as %s', (typed, held, expected) => {
  expect(editedName(typed, held)).toBe(expected);
});

// 'S ' counts as one character, since the spaces around a name are trimmed first.
test('a name needs two characters and a letter or a digit in front', () => {
  expect(['S ', '.Sari', 'Sa'].map(name => nameFault(name)?.title)).toEqual([
    'popup.title.updateProfile.minimumChar',
    'popup.title.updateProfile.invalidFormat',
    undefined,
  ]);
});

const on = { android: true, ios: true };
const open = { featureStatus: { LINK_PAYMENT: on, REQUEST_NEW_SIMCARD_ACTIVE_USER: on } };

// The number is the status of the SIM request. The expected rows leave out three help rows, which
// the test adds for an activated profile.
test.each([
  ['a subscriber', { isActivated: true }, open, 0, 'subscriptions voucher reward referral linkpayment history faq'],
  ['somebody without a line', { isActivated: false }, open, 0, 'faq'],
  ['a suspended account', { isActivated: true }, open, 6, 'linkpayment faq'],
  [
    'a subscriber while renewals are closed',
    { isActivated: true },
    { ...open, partialMaintenance: true, maintenanceCode: '10101' },
    0,
    'linkpayment faq',
  ],
])('%s finds these rows', (_, profile, setting, status, rows) => {
  const state = resetStore({ profile, setting, simcard: { statusRequestSIM: { status } } } as never).getState();
  // The network row is among those added, so this expects a platform other than iOS.
  expect(shownRows(state).join(' ')).toBe(profile.isActivated ? `${rows} ticket simcard network` : rows);
});

test('a saved address comes back as it was, and half a birthday is not sent', async () => {
  const backend = await startTestBackend();
  await backend.signIn(demoNumbers.friend);
  const address = { ...sampleAddress, titleLatLong: 'Rumah', addressLatLong: 'Tebet' };
  // The name goes out trimmed, and the half date is dropped from the form, so the stored birthday
  // stays empty.
  await expect(store.dispatch(saveProfile({ name: ' Bima ', birthDate: '1999-02-', address }))).resolves.toBe(true);
  const { name, birthdate, addressInformation } = store.getState().profile;
  expect([name, birthdate]).toEqual(['Bima', '']);
  // Both map titles were given above, since a missing one would be sent as empty text.
  expect(addressOf(addressInformation)).toEqual(address);
});
