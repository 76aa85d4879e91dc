/*
 * Holds the flash sale: its items, its opening window and the stock that is left. Items are shared
 * constants, while the window and the stock belong to one world, so selling out or rescheduling in
 * one world does not touch another. scheduleFlashSale moves the window and isFlashSaleOpen
 * compares it with the clock at each call, so a sale opens and closes by itself as time passes.
 */
import { keptFor, type World } from '../../kit';
import { GB, type Product } from './types';

export interface SaleItem extends Product {
  /**
   * Optional on Product, as goods without one show, but required here.
   */
  formerPrice: number;
  total: number;
  /**
   * Copied into each world's stock at the start; later changes belong there, not here.
   */
  initialStock: number;
}

const HOUR = 3_600_000;

/**
 * The stock levels cover different states: 72 of 100 left, 6 of 50 nearly gone, 0 of 200 sold out
 * from the start, and 40 of 80 for the one add-on.
 */
export const saleItems: SaleItem[] = [
  {
    id: '401',
    planType: 'package',
    isFlashSale: true,
    name: ['Kilat Bulanan', 'Flash Monthly'],
    description: ['Kuota utama sebulan', 'A month of main data'],
    price: 45_000,
    formerPrice: 90_000,
    gives: { data: 30 * GB, days: 30 },
    picture: 'sale-month',
    total: 100,
    initialStock: 72,
  },
  {
    id: '402',
    planType: 'package',
    isFlashSale: true,
    name: ['Kilat Mingguan', 'Flash Weekly'],
    description: ['Kuota utama seminggu', 'A week of main data'],
    price: 12_000,
    formerPrice: 30_000,
    gives: { data: 8 * GB, days: 7 },
    picture: 'sale-week',
    total: 50,
    initialStock: 6,
  },
  {
    id: '403',
    planType: 'package',
    isFlashSale: true,
    name: ['Kilat Harian', 'Flash Daily'],
    description: ['Kuota utama sehari', 'A day of main data'],
    price: 2_000,
    formerPrice: 8_000,
    gives: { data: 2 * GB, days: 1 },
    picture: 'sale-day',
    total: 200,
    initialStock: 0,
  },
  {
    id: '411',
    planType: 'addon',
    isFlashSale: true,
    category: 'Games',
    name: ['Kilat Game', 'Flash Games'],
    description: ['Kuota khusus main game', 'Data for games'],
    price: 9_000,
    formerPrice: 20_000,
    gives: { data: 10 * GB, days: 30 },
    picture: 'sale-games',
    total: 80,
    initialStock: 40,
  },
];

/**
 * Unless rescheduled, the sale has been open for one hour and runs for eight more, counted from
 * when this state is created.
 */
export const flashSaleOf = keptFor((_: World) => ({
  campaignId: 12,
  opensAt: Date.now() - HOUR,
  closesAt: Date.now() + 8 * HOUR,
  /** What is left, by product id. */
  stock: Object.fromEntries(saleItems.map(item => [item.id, item.initialStock])),
}));

/** Milliseconds from now; negative for the past. */
export function scheduleFlashSale(
  world: World,
  { opensIn = -HOUR, closesIn = opensIn + 9 * HOUR }: { opensIn?: number; closesIn?: number },
) {
  // Only the two times are replaced; stock and campaignId carry over. With no values the window is
  // the initial one, from an hour ago to eight hours ahead. Opening in 2 hours without a closing
  // time closes in 11, since closesIn follows opensIn by 9 hours.
  Object.assign(flashSaleOf(world), { opensAt: Date.now() + opensIn, closesAt: Date.now() + closesIn });
}

export function isFlashSaleOpen(world: World) {
  const { opensAt, closesAt } = flashSaleOf(world);
  // The opening moment counts as open and the closing moment does not.
  return opensAt <= Date.now() && Date.now() < closesAt;
}
