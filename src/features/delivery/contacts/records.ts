import type { DeviceContact } from '@/libraries';
import type { PhoneContact } from '@/store/slices/contact';
import { localNumber } from '@/utils/phoneNumbers';

export const createContact = ({
  phone,
  contact,
}: {
  phone: { number: string };
  contact: DeviceContact;
}): PhoneContact => ({
  name: [contact.givenName, contact.middleName, contact.familyName].filter(part => part !== null).join(' '),
  phone: localNumber(phone.number),
});

export function contactRows(list: Record<string, PhoneContact> | null, search: string) {
  const wanted = search.toLowerCase();
  const nameOf = (contact: PhoneContact) => contact.name.toLowerCase();
  return Object.values(list ?? {})
    .filter(contact => nameOf(contact).includes(wanted) || contact.phone.includes(wanted))
    .sort((a, b) => Number(nameOf(a) > nameOf(b)) - Number(nameOf(a) < nameOf(b)));
}
