import { dynatrace } from '@/analytics/dynatrace';
import { underCover } from '@/api/underCover';
import { showNotice } from '@/components';
import { isIos, openAppSettings, pickContact, readContacts, type DeviceContact } from '@/libraries';
import { AppRouteNavigate } from '@/navigation/reference';
import type { RouteParams } from '@/navigation/routes';
import { setContactList, type PhoneContact } from '@/store/slices/contact';
import type { Thunk } from '@/store/types';
import { AndroidPermissions } from '@/utils/androidPermissions';
import { createContact } from './records';

export const setupContactList =
  (contacts: DeviceContact[]): Thunk<Record<string, PhoneContact>> =>
  async dispatch => {
    const entries = contacts.flatMap(contact => contact.phoneNumbers.map(phone => createContact({ phone, contact })));
    const list = Object.fromEntries(entries.map(entry => [entry.phone, entry]));
    dispatch(setContactList(list));
    return list;
  };

/**
 * Android answers the pick of a person with one number. Otherwise the `CONTACT` screen opens, and its pick arrives through
 * the store. Rejects when the phone book stays closed.
 */
export const pickFromPhoneBook =
  (params: RouteParams['CONTACT'] = {}): Thunk<PhoneContact | null> =>
  async (dispatch, _, visit) => {
    await AndroidPermissions('READ_CONTACTS');
    if (isIos) {
      await dispatch(underCover(async dispatch => dispatch(setupContactList(await readContacts()))));
    } else {
      const person = await pickContact();
      if (!person) return null;
      const numbers = Object.values(await dispatch(setupContactList([person])));
      if (numbers.length === 0) throw new Error('The contact has no number');
      if (numbers.length === 1) return numbers[0];
    }
    if (visit.isHere()) AppRouteNavigate('CONTACT', params);
    return null;
  };

export const showContactsDenied = ({ leadsToSettings = isIos } = {}) =>
  showNotice('unableGetContact', { onPressLeft: leadsToSettings ? () => openAppSettings() : null });

export const openPhoneBook = (): Thunk<PhoneContact | null> => async dispatch => {
  dynatrace.userOpenContact();
  try {
    return await dispatch(pickFromPhoneBook());
  } catch (failure) {
    dynatrace.userFailToOpenContact(failure);
    dispatch(showContactsDenied());
    return null;
  }
};
