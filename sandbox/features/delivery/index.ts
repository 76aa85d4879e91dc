/*
 * Connects the delivery calls to their handlers: address search is open to anyone, while couriers,
 * prices and postal codes need a login. The area search and the list of cities are built here from
 * the shared table of areas.
 */
import { ok, refuse, type Call, type Feature } from '../../kit';
import { areas, hasEveryWord } from './areas';
import { conditions, courierList, priceList } from './couriers';
import { addressAt, placeDetail, suggestions } from './places';

function areaList({ body }: Call) {
  const rows = areas
    .filter(area =>
      hasEveryWord(`${area.city} ${area.district} ${area.subDistrict} ${area.zipCode}`, String(body.data ?? '')),
    )
    .map(area => ({
      kota: area.city,
      kecamatan: area.district,
      kelurahan: area.subDistrict,
      kodepos: area.zipCode,
      payment_condition: conditions[area.zone],
    }));
  // A blank search also ends here, and the refusal still carries an empty list.
  return rows.length > 0 ? ok(rows) : refuse('location not found', { data: [] });
}

/**
 * The four Jakarta cities merge into a single 'Jakarta'; the others keep their names and table
 * order.
 */
const servedCities = [...new Set(areas.map(({ city, zone }) => (zone === 'jakarta' ? 'Jakarta' : city)))];

export const delivery: Feature = {
  open: { searchAddressGoogle: suggestions, getAddressDetail: placeDetail, getAddressFromLatLng: addressAt },
  signedIn: {
    getLogisticList: courierList,
    // This call and the next differ only in the query field that holds the postal code.
    getLogisticPrice: call => priceList(call, call.query.kodepos),
    getRequestSimLogisticPrice: call => priceList(call, call.query.shipping_receiver_zipcode),
    getAllowedCities: () => ok({ allowed_cities: servedCities.join(', ') }),
    getZipCodeList: areaList,
  },
};
