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

const numbersOf = (phones: { number?: string }[] | undefined) =>
  (phones ?? []).flatMap(({ number }) => (number ? [{ number }] : []));

/** Asks for the permission by itself, and rejects when it is refused. */
export async function readContacts(): Promise<DeviceContact[]> {
  if (!(await requestPermissionsAsync()).granted) throw new Error('Contacts are not permitted');
  return (await Contact.getAllDetails(FIELDS)).map(({ givenName, middleName, familyName, phones }) => ({
    givenName: givenName || null,
    middleName: middleName || null,
    familyName: familyName || null,
    phoneNumbers: numbersOf(phones),
  }));
}

/** Null when the user cancels. The system picks a person, who may have several numbers. */
export async function pickContact(): Promise<DeviceContact | null> {
  const contact = await Contact.presentPicker();
  if (!contact) return null;
  return {
    givenName: await contact.getFullName(),
    middleName: null,
    familyName: null,
    phoneNumbers: numbersOf(await contact.getPhones()),
  };
}
