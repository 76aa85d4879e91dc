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

export const SHORTEST_PHONE = 8;

export const isNameWellFormed = (name: string) => /^[a-z\d\s]*$/i.test(name);

function firstFault({ address: { name, phone, address, zipCode }, logistic, validation, logisticData }: Delivery) {
  const missing = [
    !name && 'recipientName',
    phone.length < SHORTEST_PHONE && 'recipientPhone',
    !address && 'recipientAddress',
  ].filter(Boolean);
  if (missing.length > 0) return missing.join(',');
  if (!validation.name) return 'recipientNameFormat';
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
export const validityAfter = (fault: string, { name }: Recipient): Validity => ({
  name: !fault.includes('recipientName') && isNameWellFormed(name),
  phone: !fault.includes('recipientPhone'),
  address: !fault.includes('recipientAddress'),
});
