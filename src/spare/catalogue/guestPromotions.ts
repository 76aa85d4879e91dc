/*
 * Holds the promotions offered to guests and turns them into catalogue records in the language
 * asked for. Each call builds new records, so changing one leaves the table intact.
 */
import { toRecord, type Offer } from '@/features/catalogue/guestPackages';

/**
 * Ids count up from here, the five offers taking 990000001 to 990000005. The guest toppings start
 * at 990000201, so this list must stay within 200 entries.
 */
const FIRST_PROMO_ID = 990_000_001;

/**
 * Text pairs hold Indonesian first, then English. The order of entries counts: moving one changes
 * its id and its place.
 */
const promotions: Offer[] = [
  {
    name: ['Coba Dulu', 'First Taste'],
    text: ['Kenalan dengan jaringan Kelvo.', 'Get to know the Kelvo network.'],
    gigabytes: 6,
    days: 10,
    price: 20_000,
    picture: 'package-day',
  },
  {
    name: ['Dua Minggu Aman', 'Fortnight Sorted'],
    text: ['Dua minggu tanpa mikirin kuota.', 'Two weeks without a thought about data.'],
    gigabytes: 12,
    days: 14,
    price: 40_000,
    picture: 'package-fortnight',
  },
  {
    name: ['Paket Kenalan', 'Hello Kelvo'],
    text: ['Harga spesial untuk SIM Kelvo pertamamu.', 'A special price with your first Kelvo SIM.'],
    gigabytes: 20,
    days: 30,
    price: 45_000,
    picture: 'package-hello',
  },
  {
    name: ['Promo Gajian', 'Payday Deal'],
    text: ['Kuota sebulan dengan harga spesial gajian.', 'A month of data at a payday price.'],
    gigabytes: 25,
    days: 30,
    price: 60_000,
    picture: 'package-payday',
  },
  {
    name: ['Bulanan Puas', 'Monthly Plenty'],
    text: ['Streaming dan main sebulan penuh.', 'A whole month of streams and games.'],
    gigabytes: 35,
    days: 30,
    price: 90_000,
    picture: 'package-plenty',
  },
];

/**
 * The flags come after the spread, so they win over whatever toRecord sets under the same names.
 */
export const guestPromotions = (language: string) =>
  promotions.map((offer, index) => ({
    ...toRecord(offer, FIRST_PROMO_ID + index, index + 1, language),
    is_special_package: true,
    is_vodazo: false,
  }));
