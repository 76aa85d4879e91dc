/*
 * Turns the server's courier records, prices and payment conditions into the shapes that the store
 * keeps. Prices and conditions become flat maps with keys from the same function, so one courier
 * value finds both. The instant courier's price is the exception and goes under a fixed key.
 */
import { isRecord } from '@/api/answers';
import type { LogisticOption, LogisticPaymentCondition, LogisticPriceList } from '@/store/slices/logistic';

type Amount = number | string;

export interface ServerCourier {
  value: string;
  title: string;
  body?: string;
  icon?: string;
  url?: string;
  group?: string;
  flat_price?: Amount;
  discount_price?: Amount;
  additional_information?: string;
  opening_hours?: string;
}

/** One courier in each element: its services, or for the instant courier just a price. */
export type PriceAnswer = Record<string, Record<string, { price: Amount; duration?: string }> | Amount>[];

export type ServerConditions = Record<string, Record<string, string>>;

export const GOSEND_INSTANT = 'gosend-instant';
export const GOSEND_SAMEDAY = 'gosend-sameday';
export const NOT_SERVED = 'NA';
export const OFF_NOW = 'OF';

/**
 * Text is read up to the first character that is no digit: '9000.50' gives 9000. Text without a
 * leading number gives NaN, and a missing amount stays undefined.
 */
const getPrice = (price?: Amount) => (typeof price === 'string' ? parseInt(price, 10) : price);

/**
 * 'Abc' with 'Next Day' gives 'abc-nextday'. A change here has to suit the option values by which
 * prices are looked up.
 */
const priceKey = (courier: string, service: string) => `${courier}-${service.replaceAll(' ', '')}`.toLowerCase();

export const formatLogisticData = (courier: ServerCourier): LogisticOption => ({
  url: courier.url,
  desc: courier.body,
  icon: courier.icon,
  price: 0,
  title: courier.title,
  value: courier.value,
  group: courier.group,
  priceFlat: getPrice(courier.flat_price),
  priceDiscount: getPrice(courier.discount_price),
  additionalInformation: courier.additional_information,
  openingHours: courier.opening_hours,
});

export function formatPriceList(answer: PriceAnswer): LogisticPriceList {
  const prices: LogisticPriceList = {};
  // Reads just the first key of an element; a null element adds nothing.
  for (const [courier, offer] of answer.flatMap(element => Object.entries(element ?? {}).slice(0, 1))) {
    if (isRecord(offer)) {
      for (const [service, entry] of Object.entries(offer)) {
        const price = parseInt(String(entry?.price), 10);
        // The parsed price comes after the spread, so it replaces the server's own. A service
        // without a readable price stays out of the list.
        if (!Number.isNaN(price)) prices[priceKey(courier, service)] = { ...entry, price };
      }
    } else if (courier.toLowerCase() === 'gosend') {
      prices[GOSEND_INSTANT] = { price: offer, duration: offer };
    }
  }
  return prices;
}

/**
 * Missing conditions give an empty map.
 */
export const formatPaymentCondition = (conditions?: ServerConditions | null): LogisticPaymentCondition =>
  Object.fromEntries(
    Object.entries(conditions ?? {}).flatMap(([courier, services]) =>
      Object.entries(services ?? {}).map(([service, condition]) => [priceKey(courier, service), condition]),
    ),
  );
