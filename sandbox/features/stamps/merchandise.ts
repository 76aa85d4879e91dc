/*
 * Holds the goods of the stamp shop, with their texts, price and stock. The list is built by a
 * function for each world, so that a change to `left` in one world can't show up in another. The
 * texts are pairs, Indonesian first and English second.
 */
import { keptFor, type World } from '../../kit';
import type { Texts } from '../loyalty/members';

export interface Merchandise {
  /**
   * The ledger's demo trade carries 'stickers' as its `itemId`, so that id has to stay in step
   * with it.
   */
  id: string;
  group: 'special' | 'kolaborasi';
  name: Texts;
  description: Texts;
  /**
   * In stamps, as a positive number; a trade is booked with the sign turned. The stickers cost
   * 150, and the demo trade in the ledger is -150.
   */
  price: number;
  /**
   * The number made. The headphones' description repeats it in words ("only twenty"), so change
   * both together.
   */
  stock: number;
  /**
   * Runs from `stock` down to 0. The skateboard starts at 0, which gives the shop an item that has
   * run out.
   */
  left: number;
}

export const merchandiseOf = keptFor((_: World): Merchandise[] => [
  {
    id: 'headphones',
    group: 'special',
    name: ['Headphone Nirkabel Kelvo', 'Kelvo Wireless Headphones'],
    description: [
      'Baterai tahan 30 jam, bantalan empuk, dan bisa dilipat. Cuma dibuat 20 buah.',
      'Thirty hours of battery, soft pads, and they fold. Only twenty were made.',
    ],
    price: 4500,
    stock: 20,
    left: 1,
  },
  {
    id: 'backpack',
    group: 'special',
    name: ['Ransel Anak Kelvo', 'Kelvo Backpack'],
    description: [
      'Tahan air, 18 liter, muat laptop 14 inci.',
      'Waterproof, 18 litres, with room for a 14-inch laptop.',
    ],
    price: 1200,
    stock: 50,
    left: 9,
  },
  {
    id: 'cap',
    group: 'special',
    name: ['Topi Sinyal Penuh', 'Full Bars Cap'],
    description: ['Katun, dengan bordir. Ukurannya bisa diatur.', 'Embroidered cotton. One size fits all.'],
    price: 600,
    stock: 100,
    left: 64,
  },
  {
    id: 'shirt',
    group: 'kolaborasi',
    name: ['Kaos Kelvo × Studio Senja', 'Kelvo × Studio Senja T-Shirt'],
    description: [
      'Katun combed, disablon tangan di Bandung. Ukuranmu kami tanyakan sebelum dikirim.',
      'Combed cotton, printed by hand in Bandung. We ask for your size before we send it.',
    ],
    price: 900,
    stock: 80,
    left: 41,
  },
  {
    id: 'stickers',
    group: 'kolaborasi',
    name: ['Stiker Miora', 'Miora Stickers'],
    description: [
      'Dua belas stiker vinil tahan air, digambar Anak Kelvo.',
      'Twelve vinyl stickers, drawn by our members.',
    ],
    price: 150,
    stock: 500,
    left: 312,
  },
  {
    id: 'skateboard',
    group: 'kolaborasi',
    name: ['Papan Skate Edisi Kota Tua', 'Old Town Skateboard'],
    description: [
      'Kayu maple tujuh lapis, dilukis satu per satu.',
      'Seven layers of maple, each board painted by hand.',
    ],
    price: 8000,
    stock: 10,
    left: 0,
  },
]);
