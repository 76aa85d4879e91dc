import type { LogisticCatalogue } from '@/store/slices/logistic';
import { Validator } from '@/utils/Validator';

export type RecipientField = 'name' | 'phone' | 'address';

export type Recipient = Record<RecipientField, string>;

export type Validity = Record<RecipientField, boolean>;

interface Delivery {
  address: Recipient & { zipCode: string };
  logistic: { type: string };
  validation: Pick<Validity, 'name'>;
  logisticData: LogisticCatalogue;
}

const SHORTEST_PHONE = 8;

const FORMS: Record<RecipientField, RegExp> = { name: /^[a-z\d\s]*$/i, phone: /^\d*$/, address: /^/ };

export const isWellFormed = (field: RecipientField, text: string) => FORMS[field].test(text);

function firstFault({ address: { name, phone, address, zipCode }, logistic, validation, logisticData }: Delivery) {
  const missing = [
    !name && 'recipientName',
    phone.length < SHORTEST_PHONE && 'recipientPhone',
    !address && 'recipientAddress',
  ].filter(Boolean);
  if (missing.length > 0) return missing.join(',');
  if (!validation.name) return 'recipientNameFormat';
  if (!isWellFormed('phone', phone)) return 'phoneNumberFormat';
  if (!zipCode || new Validator(address).isAddress().error.length > 0) return 'addressInformation';
  if (!Object.hasOwn(logisticData, logistic.type)) return 'logisticInformation';
  return undefined;
}

/** Rejects with an error whose message names the failed check. */
export async function validateDeliveryOrder(delivery: Delivery) {
  const fault = firstFault(delivery);
  if (fault) throw new Error(fault);
}

/** A malformed name stays marked whichever check has failed, or it would pass on the second try. */
export const validityAfter = (fault: string, { name, phone }: Recipient): Validity => ({
  name: !fault.includes('recipientName') && isWellFormed('name', name),
  phone: !fault.includes('recipientPhone') && isWellFormed('phone', phone),
  address: !fault.includes('recipientAddress'),
});
