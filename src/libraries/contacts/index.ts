import { Contact, ContactField, requestPermissionsAsync } from 'expo-contacts';

export interface DeviceContact {
  givenName: string | null;
  middleName: string | null;
  familyName: string | null;
  phoneNumbers: { number: string }[];
}

const FIELDS = [
  ContactField.GIVEN_NAME,
  ContactField.MIDDLE_NAME,
  ContactField.FAMILY_NAME,
  ContactField.PHONES,
] as const;

/** Asks for the permission by itself, and rejects when it is refused. */
export async function readContacts(): Promise<DeviceContact[]> {
  if (!(await requestPermissionsAsync()).granted) throw new Error('Contacts are not permitted');
  return (await Contact.getAllDetails(FIELDS)).map(({ givenName, middleName, familyName, phones }) => ({
    givenName: givenName || null,
    middleName: middleName || null,
    familyName: familyName || null,
    phoneNumbers: (phones ?? []).flatMap(({ number }) => (number ? [{ number }] : [])),
  }));
}

/** Null when the user cancels. The system picks a person, not a number, so a mobile number goes first. */
export async function pickContactPhone(): Promise<{ name: string; number: string } | null> {
  const contact = await Contact.presentPicker();
  if (!contact) return null;
  const numbers = (await contact.getPhones()).flatMap(({ number }) => number || []);
  if (numbers.length === 0) throw new Error('The contact has no number');
  const mobile = numbers.find(number => /^(62|0)8/.test(number.replace(/\D/g, '')));
  return { name: await contact.getFullName(), number: mobile ?? numbers[0] };
}
