import { Validator } from './Validator';

const fields = {
  name: (value: Validator) => value.alphabetOnly().isRequired('needed'),
  phone: (value: Validator) => value.numberOnly().isPhoneNumber(),
  address: (value: Validator) => value.isRequired().isAddress(),
  email: (value: Validator) => value.isEmail(),
  note: (value: Validator) => value.isNoteGifting(),
  giftNumber: (value: Validator) => value.isValidatePhoneNumber(),
};

test.each<[keyof typeof fields, string | undefined, string[]]>([
  ['name', 'Siti Aminah', []],
  ['name', 'Siti 2', ['form.notes.recipientNameAlphabetOnly']],
  ['name', undefined, ['needed']],
  ['phone', '0812-345', ['form.notes.recipientPhoneNumberOnly']],
  ['phone', '0812-34', ['form.notes.recipientPhoneNumberOnly', 'popup.desc.pleaseInputPhoneNumberOnly']],
  ['address', 'Jl. Mawar 4/5, Depok\n#belakang', []],
  ['address', 'Jl. Mawar #4', ['form.notes.addressValidation']],
  ['address', '', ['form.notes.isRequired']],
  ['email', 'siti_a.b@mail.co.id', []],
  ['email', '', []],
  ['email', 'siti@mail.c', ['form.notes.emailFormat']],
  ['note', 'a'.repeat(40), []],
  ['note', 'a'.repeat(41), ['gift.form.errorMaxNote']],
  ['giftNumber', '085155550001', []],
  ['giftNumber', '(+62851) 5555-0001', []],
  ['giftNumber', '0851555500', ['gift.form.pleaseInputKelvoNumber']],
  ['giftNumber', '712345771234', ['gift.form.pleaseInputKelvoNumber']],
])('%s %p', (field, value, errors) => {
  expect(fields[field](new Validator(value)).error).toEqual(errors);
});
