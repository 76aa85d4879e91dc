import type { LogisticCatalogue, LogisticOption } from '@/store/slices/logistic';
import { logisticDurationSelector, logisticPriceSelector } from './fees';

export type CourierChoice = LogisticOption & { shippingFee: number; deliveryCost: number; duration: string };

type Terms = Omit<Parameters<typeof logisticPriceSelector>[0], 'data' | 'type'>;

/** The options that have a price, in the catalogue's order. Without conditions, as for goods, at the list price. */
export const courierChoices = (catalogue: LogisticCatalogue | null | undefined, terms: Terms): CourierChoice[] =>
  Object.values(catalogue ?? {}).flatMap(data => {
    const shippingFee = logisticPriceSelector({ ...terms, data, type: 'shippingFee' });
    const deliveryCost = logisticPriceSelector({ ...terms, data });
    if (shippingFee === null || deliveryCost === null) return [];
    // A bare instant price stands in the duration too, and is no estimate.
    const duration = logisticDurationSelector({ ...terms, data });
    return [{ ...data, shippingFee, deliveryCost, duration: typeof duration === 'string' ? duration : '' }];
  });

export const openingLines = (openingHours?: string) =>
  (openingHours ?? '')
    .split('|')
    .map(segment => segment.split(':'))
    .filter(parts => parts.length === 2);
