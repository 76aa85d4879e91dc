import { requestAndroidPermission } from '../permissions';
import { offerControls, standInSetting } from '../standIn';
import type * as Phone from './index';

/** `contacts: { book }` replaces the phone book; `permissions: { contacts: 'blocked' }` refuses it. */
type Setting = { book?: Phone.DeviceContact[] };

const person = (givenName: string, familyName: string | null, ...numbers: string[]): Phone.DeviceContact => ({
  givenName,
  middleName: null,
  familyName,
  phoneNumbers: numbers.map(number => ({ number })),
});

const device = {
  book: [
    person('Ayu', 'Lestari', '+62 812-3456-7801'),
    person('Bima', 'Saputra', '0851-0000-0002', '0813 2200 4411'),
    person('Dewi', 'Anggraini', '+62 857-1122-3344'),
    person('Ibu', null, '0811-900-2211'),
    person('Raka', 'Pratama', '0878 5566 7788'),
  ],
  ...standInSetting<Setting>('contacts'),
};

offerControls('contacts', {
  add: (givenName: string, number: string) => (device.book = [...device.book, person(givenName, null, number)]),
});

export const readContacts: typeof Phone.readContacts = async () => {
  if (!(await requestAndroidPermission('READ_CONTACTS'))) throw new Error('Contacts are not permitted');
  return device.book;
};

export const pickContact: typeof Phone.pickContact = () =>
  new Promise(resolve => {
    const dialog = document.createElement('dialog');
    dialog.dataset.testid = 'SystemContactPicker';
    dialog.style.cssText = 'width:260px;padding:8px;border:0;border-radius:16px';
    let picked: Phone.DeviceContact | null = null;
    for (const choice of [...device.book, null]) {
      const button = dialog.appendChild(document.createElement('button'));
      button.textContent = choice ? [choice.givenName, choice.familyName].filter(Boolean).join(' ') : 'Cancel';
      button.style.cssText =
        'display:block;width:100%;padding:10px;border:0;background:none;font:15px/1.4 system-ui;text-align:left';
      button.onclick = () => {
        picked = choice;
        dialog.close();
      };
    }
    dialog.onclose = () => {
      dialog.remove();
      resolve(picked);
    };
    document.body.appendChild(dialog).showModal();
  });
