import type { TextKey } from '@/languages/types';

export type IdentityField = 'nik' | 'nokk' | 'serialNumber';

export type IdentityValues = Record<IdentityField, string>;

/** What the server has said against a field. It stays until a well-formed number is typed. */
export type FieldFaults = Partial<Record<IdentityField, TextKey>>;

export type IdentityForm = {
  values: IdentityValues;
  faults: FieldFaults;
  hasConsent: boolean;
  hasSerialField: boolean;
};

export const NUMBER_LENGTH = 16;

const hints: Record<IdentityField, TextKey> = {
  nik: 'text.beforeInputKTP',
  nokk: 'text.beforeInputKK',
  serialNumber: 'text.beforeSerialNumber',
};

/** A pasted number comes with blanks or hyphens, which must not push its end out. */
export const typedNumber = (text: string) => text.replace(/[\s-]/g, '').slice(0, NUMBER_LENGTH);

const isWellFormed = (value: string) => value.length === NUMBER_LENGTH && /^\d+$/.test(value);

/** Two numbers that don't belong together have the same fault, and either may be the wrong one. */
function withoutFault(faults: FieldFaults, field: IdentityField): FieldFaults {
  const others = Object.entries(faults).filter(([, fault]) => fault !== faults[field]);
  return Object.fromEntries(others);
}

export function withValue(form: IdentityForm, field: IdentityField, text: string): IdentityForm {
  const value = typedNumber(text);
  return {
    ...form,
    values: { ...form.values, [field]: value },
    faults: isWellFormed(value) ? withoutFault(form.faults, field) : form.faults,
  };
}

export const isValid = ({ values, faults }: IdentityForm, field: IdentityField) =>
  values[field] === '' || (isWellFormed(values[field]) && !faults[field]);

export const noteOf = ({ faults }: IdentityForm, field: IdentityField) => faults[field] ?? hints[field];

/** Whether a serial number is right is the server's to say: any that is typed may be sent. */
export const canSubmit = (form: IdentityForm, needsConsent: boolean) =>
  (['nik', 'nokk'] as const).every(field => form.values[field] !== '' && isValid(form, field)) &&
  (form.hasConsent || !needsConsent) &&
  (!form.hasSerialField || form.values.serialNumber !== '');
