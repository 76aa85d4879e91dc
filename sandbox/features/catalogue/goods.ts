/*
 * The merchandise catalogue: physical goods sold together with a data allowance. Each item is a
 * Product with a merchandise part, whose attributes list the choices and whose variants combine
 * those choices into something with its own stock. The parts refer to each other by string ids: a
 * variant to its attributes, an item to its category. The compiler does not check these links, so
 * a mistyped id goes unnoticed until it is looked up.
 */
import { GB, type Attribute, type Merchandise, type Product, type Variant, type Words } from './types';

/**
 * A Product that must have a slug and a merchandise part.
 */
export interface Goods extends Product {
  slug: string;
  ribbon?: Words;
  merchandise: Merchandise;
}

/**
 * The ids are what merchandise.categoryId refers to; '2' is used by both the tumbler and the tote.
 */
export const goodsCategories: { id: string; name: Words }[] = [
  { id: '1', name: ['Pakaian', 'Clothing'] },
  { id: '2', name: ['Aksesori', 'Accessories'] },
  { id: '3', name: ['Gadget', 'Gadgets'] },
];

/**
 * The Record type demands a label for each attribute type, so adding a type without naming it here
 * fails to compile.
 */
export const attributeNames: Record<Attribute['type'], Words> = {
  color: ['Warna', 'Colour'],
  size: ['Ukuran', 'Size'],
  model: ['Model', 'Model'],
};

/**
 * The English value falls back to the first one, which suits sizes: 'M' becomes ['M', 'M'], while
 * 'Biru' needs 'Blue' beside it.
 */
const attribute = (id: string, type: Attribute['type'], value: string, inEnglish = value): Attribute => ({
  id,
  type,
  value: [value, inEnglish],
});

/**
 * The attribute ids come last as a rest parameter, so a variant can carry as many as the item has
 * kinds of choice: two for the shirt, one for the others.
 */
const variant = (id: string, sku: string, initialStock: number, ...attributeIds: string[]): Variant => ({
  id,
  sku,
  initialStock,
  attributeIds,
});

/**
 * A variant names one attribute of each type its item offers. The shirt has 2 colours and 3 sizes,
 * hence 6 variants; 'KAOS-HITAM-L' is '2' (black) with '4' (L). Attribute ids run on from item to
 * item, 1 to 9, and do not restart. Variant ids begin with the merchandise id, so 5103 belongs to
 * 51. Stock is held per variant: the blue XL shirt is at 0 while other shirts remain, but the
 * headphones have a single variant at 0 and so start sold out. Items without a real choice still
 * carry one 'model' attribute and one variant.
 */
export const goods: Goods[] = [
  {
    id: '501',
    planType: 'package',
    slug: 'kaos-kelvo',
    name: ['Kaos Kelvo', 'Kelvo T-shirt'],
    description: [
      'Kaos katun adem berpotongan santai, lengkap dengan kuota 5 GB.',
      'A cool cotton T-shirt in a relaxed cut, with 5 GB of data.',
    ],
    price: 99_000,
    formerPrice: 129_000,
    gives: { data: 5 * GB, days: 30 },
    picture: 'goods-shirt',
    ribbon: ['Terlaris', 'Best seller'],
    isTiering: true,
    merchandise: {
      id: '51',
      code: 'KAOS',
      categoryId: '1',
      weight: 200,
      dimension: '30 x 25 x 2 cm',
      gallery: ['goods-shirt', 'goods-shirt-dark'],
      attributes: [
        attribute('1', 'color', 'Biru', 'Blue'),
        attribute('2', 'color', 'Hitam', 'Black'),
        attribute('3', 'size', 'M'),
        attribute('4', 'size', 'L'),
        attribute('5', 'size', 'XL'),
      ],
      variants: [
        variant('5101', 'KAOS-BIRU-M', 12, '1', '3'),
        variant('5102', 'KAOS-BIRU-L', 8, '1', '4'),
        variant('5103', 'KAOS-BIRU-XL', 0, '1', '5'),
        variant('5104', 'KAOS-HITAM-M', 5, '2', '3'),
        variant('5105', 'KAOS-HITAM-L', 1, '2', '4'),
        variant('5106', 'KAOS-HITAM-XL', 3, '2', '5'),
      ],
    },
  },
  {
    id: '502',
    planType: 'package',
    slug: 'tumbler-kelvo',
    name: ['Tumbler Kelvo', 'Kelvo Tumbler'],
    description: [
      'Baja tahan karat 500 ml, dingin sampai 12 jam. Termasuk kuota 3 GB.',
      'Stainless steel, 500 ml, cold for 12 hours. Comes with 3 GB of data.',
    ],
    price: 85_000,
    gives: { data: 3 * GB, days: 30 },
    picture: 'goods-tumbler',
    merchandise: {
      id: '52',
      code: 'TUMBLER',
      categoryId: '2',
      weight: 350,
      dimension: '8 x 8 x 23 cm',
      gallery: ['goods-tumbler', 'goods-tumbler-orange'],
      attributes: [attribute('6', 'color', 'Biru', 'Blue'), attribute('7', 'color', 'Oranye', 'Orange')],
      variants: [variant('5201', 'TUMBLER-BIRU', 20, '6'), variant('5202', 'TUMBLER-ORANYE', 6, '7')],
    },
  },
  {
    id: '503',
    planType: 'package',
    slug: 'tas-kanvas',
    name: ['Tas Kanvas', 'Canvas Tote'],
    description: [
      'Kanvas tebal yang muat laptop 14 inci. Termasuk kuota 2 GB.',
      'Heavy canvas that fits a 14-inch laptop. Comes with 2 GB of data.',
    ],
    price: 59_000,
    gives: { data: 2 * GB, days: 14 },
    picture: 'goods-tote',
    ribbon: ['Baru', 'New'],
    merchandise: {
      id: '53',
      code: 'TAS',
      categoryId: '2',
      weight: 250,
      dimension: '38 x 34 x 2 cm',
      gallery: ['goods-tote'],
      attributes: [attribute('8', 'model', 'Standar', 'Standard')],
      variants: [variant('5301', 'TAS-STANDAR', 25, '8')],
    },
  },
  {
    id: '504',
    planType: 'package',
    slug: 'headphone-nirkabel',
    name: ['Headphone Nirkabel', 'Wireless Headphones'],
    description: [
      'Baterai 30 jam, dengan kuota 10 GB untuk lagu-lagumu.',
      'A 30-hour battery, with 10 GB of data for your songs.',
    ],
    price: 249_000,
    formerPrice: 299_000,
    gives: { data: 10 * GB, days: 30 },
    picture: 'goods-headphones',
    merchandise: {
      id: '54',
      code: 'HEADPHONE',
      categoryId: '3',
      weight: 400,
      dimension: '20 x 18 x 8 cm',
      gallery: ['goods-headphones'],
      attributes: [attribute('9', 'model', 'Standar', 'Standard')],
      variants: [variant('5401', 'HEADPHONE-STANDAR', 0, '9')],
    },
  },
];
