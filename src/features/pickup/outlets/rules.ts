import type { MapPoint } from '@/libraries';
import type { PickupPoint } from '@/store/slices/pickup';
import { ALFATREX, BOOTH, INDOMARET_HUB, INDOMARET_POINT } from '@/utils/constants/orders';
import { createDistance, sortAndMovePickup } from '@/utils/places';

/** "nearby" looks at booths from the result page, "payAt" at those that take an order's payment. */
export type OutletMode = 'joinTab' | 'join' | 'simRequest' | 'nearby' | 'payAt';

const TYPES_KEPT = {
  readyStock: [INDOMARET_POINT, BOOTH],
  preorder: [INDOMARET_HUB, ALFATREX],
  indomaret: [INDOMARET_HUB, INDOMARET_POINT],
  alfamart: [ALFATREX],
  booth: [BOOTH],
};

type Kind = keyof typeof TYPES_KEPT;

export type OutletFilter = 'all' | 'nearest' | Kind;

const PROMOTED = 2;

const isOfKind = ({ type = '' }: PickupPoint, kind: Kind) => TYPES_KEPT[kind].includes(type);

export const isPreorder = (outlet: PickupPoint) => isOfKind(outlet, 'preorder');

export const nearestFirst = (outlets: PickupPoint[], user: MapPoint): PickupPoint[] =>
  createDistance(
    outlets.map(outlet => ({ ...outlet, latitude: outlet.latitude ?? NaN, longitude: outlet.longitude ?? NaN })),
    user,
  );

export type FoundOutlets = Record<'booths' | 'indomaret' | 'alfamart', PickupPoint[]>;

export const showsBoothsAlone = (mode: OutletMode) => mode === 'nearby' || mode === 'payAt';

export function outletsOfMode(mode: OutletMode, { booths, indomaret, alfamart }: FoundOutlets) {
  if (mode === 'payAt') return booths.filter(booth => booth.pay_on_premise === 1);
  return mode === 'nearby' ? booths : [...indomaret, ...alfamart, ...booths];
}

export const offeredFilters = (outlets: PickupPoint[]): OutletFilter[] => [
  'all',
  'nearest',
  ...(Object.keys(TYPES_KEPT) as Kind[]).filter(kind => outlets.some(outlet => isOfKind(outlet, kind))),
];

export function arrangeOutlets(mode: OutletMode, found: FoundOutlets, user: MapPoint, filter: OutletFilter) {
  const sorted = nearestFirst(outletsOfMode(mode, found), user);
  if (filter === 'nearest') return sorted;
  if (filter !== 'all') return sorted.filter(outlet => isOfKind(outlet, filter));
  const promotes = found.indomaret.length > 0 && !showsBoothsAlone(mode);
  return promotes ? sortAndMovePickup(sorted, TYPES_KEPT.readyStock, PROMOTED) : sorted;
}

/** Alfamart knows a district by its bare name. */
export function alfamartArea(place?: { district: string; postalcode: string }) {
  const district = place?.district.toLowerCase() ?? '';
  const name = /kecamatan|kec\./.test(district) ? district.split(' ').slice(1).join(' ') : district;
  return name || (place?.postalcode ?? '');
}

/** "3 hari" without its word; the texts bring their own. */
export const leadDays = ({ sla }: PickupPoint) =>
  String(sla ?? '')
    .replace('hari', '')
    .trim();

export function positionOf({ latitude, longitude }: PickupPoint) {
  const point = { latitude: parseFloat(String(latitude)), longitude: parseFloat(String(longitude)) };
  const isKnown = !Number.isNaN(point.latitude + point.longitude) && (point.latitude !== 0 || point.longitude !== 0);
  return isKnown ? point : undefined;
}

export const outletReport = (outlet: PickupPoint) => ({
  store_ID: outlet.id,
  distance: outlet.distance,
  store_brand: outlet.booth_type || outlet.type,
  availbility: outlet.stock === '0' ? outlet.sla : 'Ready',
});
