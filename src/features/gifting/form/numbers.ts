import { Validator } from '@/utils/Validator';

const MOST_TYPED = 13;

/** The digits of a number as it was typed, pasted or picked, with or without "0" or the country code, after a "0". */
export const localNumber = (text: string) =>
  text.replaceAll('+62', '0').replace(/\D/g, '').replace(/^62/, '0').replace(/^0*8/, '08');

export const inGroups = (number: string) =>
  number.length < 12 ? number : number.replace(/^(\d{4})(\d{4})(\d{4})/, '$1 $2 $3');

export const internationalNumber = (number: string) => number.replace(/^08/, '628');

/** What the field holds after a change. Typing ends at 13 digits, but a pasted number is never cut: it is somebody's. */
export function changedNumber(before: string, text: string) {
  const number = localNumber(text);
  const isTyped = text.length === inGroups(before).length + 1;
  return isTyped && number.length > MOST_TYPED ? before : number;
}

export const isMisspelt = (number: string) =>
  number !== '' && new Validator(number).isValidatePhoneNumber().error.length > 0;

export const isOwnNumber = (number: string, phone: string) => number === phone.replace(/^62/, '0');
