import { Validator } from './Validator';

const MOST_TYPED = 13;

/** As it is dialled here, "085100000001": of a number in any way of writing it, with "0", "+62", "62" or none. */
export const localNumber = (phone: string | number) =>
  String(phone).replaceAll('+62', '0').replace(/\D/g, '').replace(/^62/, '0').replace(/^0*8/, '08');

/**
 * What a field for a number holds after a change. Typing ends at 13 digits, but a pasted number is never cut: it is
 * somebody's. So the field has no `maxLength`, which would cut it before it is cleaned.
 */
export function changedNumber(before: string, text: string) {
  const number = localNumber(text);
  const isTyped = nationalNumber(number).length === nationalNumber(before).length + 1;
  return isTyped && number.length > MOST_TYPED ? before : number;
}

/** What follows "+62". */
export const nationalNumber = (number: string) => number.replace(/^0+/, '');

export const internationalNumber = (number: string) => number.replace(/^08/, '628');

export const isMisspelt = (number: string) =>
  number !== '' && new Validator(number).isValidatePhoneNumber().error.length > 0;

/** The way every page writes it: "0851 0000 0001". A landline's number has other parts, and stays as it is. */
export const phoneText = (phone?: string | number | null) =>
  String(phone ?? '')
    .replace(/^62/, '0')
    .replace(/^(08\d\d)(?=\d)/, '$1 ')
    .replace(/^(08\d\d \d{4})(?=\d)/, '$1 ');
