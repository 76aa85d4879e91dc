import {
  VOUCHER_ALREADY_USED,
  VOUCHER_EXPIRED,
  VOUCHER_MAX_COUNT_EXCEDEED,
  VOUCHER_VALIDATION_ERROR,
} from './constants';

const EMAIL = /^[\w.-]+@([a-z\d-]+\.)+[a-z\d]{2,}$/i;
const INDONESIAN_NUMBER = /(62|08)(\d{2,3})?\)?([ .-]?\d{2,4}){3}/;
const PLAIN_ADDRESS_LINE = /^[a-z\d .,/]+$/im;
const VOUCHER_FAILURES: unknown[] = [
  VOUCHER_VALIDATION_ERROR,
  VOUCHER_EXPIRED,
  VOUCHER_MAX_COUNT_EXCEDEED,
  VOUCHER_ALREADY_USED,
  'voucher',
];

/** Chainable rules for a form field; `error` collects text keys in the order in which the rules ran. */
export class Validator {
  readonly val: string | number | boolean | null | undefined;
  readonly error: string[] = [];

  constructor(value?: Validator['val']) {
    this.val = value;
  }

  isRequired(message?: string) {
    return this.refuseIf(!this.val, message || 'form.notes.isRequired');
  }

  alphabetOnly() {
    return this.refuseIf(/[^a-z ]/i.test(this.text), 'form.notes.recipientNameAlphabetOnly');
  }

  isEmail() {
    return this.refuseIf(this.text !== '' && !EMAIL.test(this.text), 'form.notes.emailFormat');
  }

  isPhoneNumber() {
    return this.refuseIf(this.text.length < 8, 'popup.desc.pleaseInputPhoneNumberOnly');
  }

  isValidatePhoneNumber() {
    const isNumber = this.text.length >= 11 && INDONESIAN_NUMBER.test(this.text);
    return this.refuseIf(!isNumber, 'gift.form.pleaseInputKelvoNumber');
  }

  numberOnly() {
    return this.refuseIf(/\D/.test(this.text), 'form.notes.recipientPhoneNumberOnly');
  }

  isAddress() {
    return this.refuseIf(this.text !== '' && !PLAIN_ADDRESS_LINE.test(this.text), 'form.notes.addressValidation');
  }

  isNoteGifting() {
    return this.refuseIf(this.text.length > 40, 'gift.form.errorMaxNote');
  }

  isReasonUnreg() {
    return this.refuseIf(this.text.length > 250, 'form.notes.errorMaxNoteUnreg');
  }

  isVoucherValidationFailed(code: unknown) {
    return VOUCHER_FAILURES.includes(code);
  }

  private get text() {
    return String(this.val ?? '');
  }

  private refuseIf(isFaulty: boolean, message: string) {
    if (isFaulty) this.error.push(message);
    return this;
  }
}
