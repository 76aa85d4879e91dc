import { waitFor } from '@testing-library/react-native';
import { readContacts, type DeviceContact } from '@/libraries/contacts';
import { AppRouteNavigate } from '@/navigation/reference';
import { store } from '@/store/store';
import { pickFromPhoneBook } from './actions';

jest.mock('@/navigation/reference');
jest.mock('@/libraries/contacts');

test('the loading cover is up while the phone book is read', async () => {
  let read = (_: DeviceContact[]) => {};
  jest.mocked(readContacts).mockReturnValue(new Promise(resolve => (read = resolve)));
  const opening = store.dispatch(pickFromPhoneBook());
  await waitFor(() => expect(store.getState().modal.isShow).toBe(true));

  read([{ givenName: 'Dewi', middleName: null, familyName: null, phoneNumbers: [{ number: '0857 1122 3344' }] }]);
  await opening;
  expect(store.getState().modal.isShow).toBe(false);
  expect(Object.keys(store.getState().contact.list ?? {})).toHaveLength(1);
  expect(AppRouteNavigate).toHaveBeenCalledWith('CONTACT', {});
});
