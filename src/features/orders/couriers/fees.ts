/*
 * Works out what a courier option costs. The option's value, or the city service in place of the
 * regular one, finds its entry in the price list, and the payment condition under that same key
 * can turn the list price into a discounted, flat or free one. Null means that no numeric price is
 * listed, so it has to stay distinct from 0, which is a real price.
 */
import type { LogisticOption, LogisticPaymentCondition, LogisticPriceList } from '@/store/slices/logistic';
import { JNE_CTC, JNE_REG } from '@/utils/constants';

interface Priced {
  data: LogisticOption;
  priceListData?: LogisticPriceList | null;
}

interface Charged extends Priced {
  type?: 'deliveryCost' | 'shippingFee';
  paymentCondition?: LogisticPaymentCondition | null;
  isReqSimActiveUser?: boolean;
}

/** JNE names its regular service CTC within a city. */
const keyOf = ({ data, priceListData }: Priced) =>
  data.value === JNE_REG && priceListData?.[JNE_CTC] ? JNE_CTC : data.value;

const entryOf = (priced: Priced) => priced.priceListData?.[keyOf(priced)];

/** The list price; null for an option that is not offered at this address. */
export function logisticPriceNonTelcoSelector(priced: Priced) {
  const price = entryOf(priced)?.price;
  return typeof price === 'number' ? price : null;
}

export const logisticDurationSelector = (priced: Priced) => entryOf(priced)?.duration || '';

export function logisticPriceSelector(charged: Charged) {
  const { type = 'deliveryCost', data, paymentCondition, isReqSimActiveUser } = charged;
  const listPrice = logisticPriceNonTelcoSelector(charged);
  if (listPrice === null || isReqSimActiveUser || type === 'shippingFee') return listPrice;

  // A missing amount becomes NaN, which fails the comparison. The list price is the fallback even
  // for a flat one: 9000 less 10000 leaves -1000, so the list price stands.
  const discounted = (price?: number) => {
    const rest = (price ?? NaN) - (data.priceDiscount ?? NaN);
    return rest > 0 ? rest : listPrice;
  };
  const key = keyOf(charged);
  // Without a condition of its own, CTC takes that of the regular service.
  switch (paymentCondition?.[key] || (key === JNE_CTC && paymentCondition?.[JNE_REG])) {
    case 'transparent|discount':
    case 'discount|transparent':
      return discounted(listPrice);
    case 'flat|discount':
    case 'discount|flat':
      return discounted(data.priceFlat);
    case 'flat':
      return typeof data.priceFlat === 'number' && !Number.isNaN(data.priceFlat) ? data.priceFlat : listPrice;
    case 'free':
      return 0;
    default:
      return listPrice;
  }
}

type Offers = Pick<Charged, 'priceListData' | 'paymentCondition'> & { data: LogisticOption[] };

/**
 * Gives the first such option itself. An unlisted one has null, which is not 0.
 */
export const logisticsIsPromo = ({ data, priceListData, paymentCondition }: Offers) =>
  data.find(option => logisticPriceSelector({ data: option, priceListData, paymentCondition }) === 0);
