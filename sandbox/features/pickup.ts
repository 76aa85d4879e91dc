/*
 * Answers where a SIM or an order can be picked up: at booths, Indomaret or Alfamart outlets. The
 * outlets are generated once from the delivery areas when the module loads, each placed at a small
 * offset from its area's centre. The three search handlers choose a list and pass it to listed,
 * which checks the request, filters by words or distance, sorts by distance and cuts the result
 * short. A single booth can also be fetched by its id.
 */
import { getDistance } from '../../src/utils/places';
import { keptFor, ok, refuse, type Call, type Feature, type World } from '../kit';
import { areas, hasEveryWord, type Area } from './delivery/areas';

export const demoBooth = {
  id: 7,
  type: 'booth',
  booth_type: 'Mall',
  name: 'Booth Kelvo Casablanca',
  phone: '02150001234',
  address: 'Jl. Casablanca Raya No. 88, Jakarta Selatan',
  open_at: '10.00 - 21.00',
  open_status: true,
  latitude: '-6.2243',
  longitude: '106.8429',
  stock: '40',
  pay_on_premise: 1,
};

/** The ids of outlets that are still listed, and refuse an order. */
export const outletsOf = keptFor((_: World) => ({ soldOut: [] as string[] }));

/**
 * Applies when the request names no radius of its own.
 */
const REACH = 5;
const MOST_LISTED = 5;
const SIM_PRICE_AT_MINIMARKETS = 10_000;

/** `north` and `east` are thousandths of a degree from the area's centre. */
const siteIn = (area: Area, number: number, north: number, east: number) => ({
  address: `${area.street} No. ${number}, ${area.subDistrict}, Kec. ${area.district}, ${area.city} ${area.zipCode}`,
  latitude: (area.latitude + north / 1000).toFixed(4),
  longitude: (area.longitude + east / 1000).toFixed(4),
  phone: area.zone === 'jakarta' ? `0215${area.zipCode}${number}` : '',
});

/**
 * The two runs of ids, from 101 and from 201, stay apart for up to 100 areas. Every third Konter
 * Pulsa, starting with the first, is marked as not open, so that both values of open_status occur.
 */
const booths = [
  demoBooth,
  ...areas.flatMap((area, index) => [
    {
      ...siteIn(area, 21, -5, 5),
      id: 101 + index,
      type: 'booth',
      booth_type: 'Servalo',
      name: `Servalo ${area.subDistrict}`,
      open_at: '09.00 - 21.00',
      open_status: true,
      stock: '25',
      pay_on_premise: 1,
    },
    {
      ...siteIn(area, 74, -9, -7),
      id: 201 + index,
      type: 'booth',
      booth_type: 'Konter Pulsa',
      name: `${['Berkah', 'Mentari', 'Sinar'][index % 3]} Cell ${area.subDistrict}`,
      open_at: '08.00 - 17.00',
      open_status: index % 3 !== 0,
      stock: '8',
      pay_on_premise: 0,
    },
  ]),
];

const minimarket = ({ zipCode }: Area) => ({ zip_code: zipCode, open_at: '07.00 - 22.00', pay_on_premise: 0 });

/**
 * Each area gets a hub without stock but with a delivery time, longer on the islands, and a point
 * with stock and an empty sla.
 */
const indomaret = areas.flatMap(area => [
  {
    ...siteIn(area, 12, 2, 2),
    ...minimarket(area),
    id: `TH${area.zipCode}`,
    type: 'indomaret-hub',
    name: `Indomaret ${area.subDistrict}`,
    stock: '0',
    sla: area.zone === 'islands' ? '5 hari' : '2 hari',
  },
  {
    ...siteIn(area, 45, 8, -6),
    ...minimarket(area),
    id: `TP${area.zipCode}`,
    type: 'indomaret-point',
    name: `Indomaret ${area.landmarks[0]}`,
    stock: '15',
    sla: '',
  },
]);

const alfamart = areas.map((area, index) => ({
  ...siteIn(area, 33, -3, -4),
  ...minimarket(area),
  id: `KF${area.zipCode}`,
  type: 'alfatrex-hub',
  name: `Alfamart ${area.subDistrict}`,
  stock: '0',
  sla: area.zone === 'islands' ? '6 hari' : '3 hari',
  district_id: 3101 + index,
}));

type Outlet = Record<'type' | 'name' | 'address' | 'latitude' | 'longitude', string>;

/** Searched words find outlets anywhere; without any, those within reach are listed. */
function listed({ headers, query }: Call, outlets: Outlet[], coordinate = '', words = '') {
  // Adding the two numbers tests both at once, because NaN in either makes the sum NaN. An empty
  // coordinate leaves the longitude undefined, which has the same effect.
  const [latitude, longitude] = coordinate.split(',').map(parseFloat);
  if (Number.isNaN(latitude + longitude)) return refuse('the position is missing');
  if (!['roduz', 'request_sim'].includes(String(headers.order_type))) return refuse('order_type is missing');

  const distance = (outlet: Outlet) => getDistance(latitude, longitude, outlet.latitude, outlet.longitude, 'K');
  // The radius plays no part once words are given, but the distance still decides the order of the
  // results.
  const isWanted = (outlet: Outlet) =>
    words ? hasEveryWord(`${outlet.name} ${outlet.address}`, words) : distance(outlet) <= Number(query.radius ?? REACH);
  // filter returns a new array, so sorting it does not reorder the lists shared by later requests.
  const found = outlets.filter(isWanted).sort((a, b) => distance(a) - distance(b));
  if (found.length === 0) return refuse('location not found');

  // For 'roduz' this gives false, and spreading false adds no fields. For 'request_sim' the card
  // costs nothing at a booth and 10,000 elsewhere.
  const terms = ({ type }: Outlet) =>
    headers.order_type === 'request_sim' && {
      is_change_sim: true,
      sim_card_price: type === 'booth' ? 0 : SIM_PRICE_AT_MINIMARKETS,
    };
  return ok(found.slice(0, MOST_LISTED).map(outlet => ({ ...outlet, ...terms(outlet) })));
}

export const pickup: Feature = {
  signedIn: {
    getPickupLocation(call) {
      const { lat, long, type, text } = call.query;
      if (call.path !== 'booth') return refuse('no such kind of outlet');
      // For payment outlets this keeps the demo booth and the Servalo ones; the Konter Pulsa
      // booths have pay_on_premise 0 and drop out.
      const wanted = booths.filter(booth => type !== 'payment_outlet' || booth.pay_on_premise === 1);
      // A missing lat or long turns into the text 'undefined', which parses to NaN, so listed
      // refuses it as a missing position.
      return listed(call, wanted, `${lat},${long}`, text);
    },
    getPickupIndomaret: call => listed(call, indomaret, call.query.coordinate, call.query.data),
    getPickupAlfamart: call => listed(call, alfamart, call.query.coordinate, call.query.data),
    getLocationBooth({ query }) {
      // The ids are numbers and the query holds text, hence the conversion.
      const booth = booths.find(({ id }) => String(id) === query.booth_id);
      return booth ? ok([booth]) : refuse('no such booth');
    },
  },
};
