/**
 * Holds the words for the stages of a journey, parcels in two languages and riders in one. The
 * stage number is the index, so both lists need six entries in travelling order.
 */
export const parcelStages: [id: string, en: string][] = [
  ['Paket disiapkan di gudang Kelvo', "Being packed at Kelvo's warehouse"],
  ['Paket sudah dijemput kurir', 'Picked up by the courier'],
  ['Paket diproses di pusat sortir', 'Processed at the sorting centre'],
  ['Paket tiba di kota tujuan', 'Arrived in your city'],
  ['Paket sedang diantar ke alamatmu', 'Out for delivery'],
  ['Paket sudah diterima', 'Delivered'],
];

/** The instant courier's own words, in every language. */
export const riderStages = [
  'Finding Driver',
  'Driver Allocated',
  'Enroute Pickup',
  'Item Picked',
  'Enroute Drop',
  'Completed',
];
