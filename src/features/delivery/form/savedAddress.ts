import type { DeliveryLocation } from '@/store/slices/location';
import type { Recipient } from './checks';
import type { SavedDeliveryAddress } from './routeParams';

type Incoming = Partial<SavedDeliveryAddress>;

export const isTakenOver = ({ latlong, address }: Incoming) => Boolean(latlong || address);

/** A profile without a phone hands over the number 0. */
export const recipientOf = (incoming: Incoming): Recipient =>
  isTakenOver(incoming)
    ? { name: incoming.name ?? '', phone: String(incoming.phone || ''), address: incoming.address ?? '' }
    : { name: '', phone: '', address: '' };

export const pinText = ({ titleLatLong, addressLatLong }: Incoming) =>
  [titleLatLong, addressLatLong].filter(Boolean).join(', ');

export const locationOf = (incoming: Incoming): DeliveryLocation => ({
  city: incoming.city ?? '',
  address: pinText(incoming),
  latlong: incoming.latlong ?? '',
  zipCode: incoming.zipCode ?? '',
  district: incoming.district ?? '',
  subDistrict: incoming.subDistrict ?? '',
  priceList: null,
  paymentCondition: null,
});

export const areaText = ({ district, subDistrict, zipCode }: Partial<DeliveryLocation>) =>
  zipCode ? [district, subDistrict, zipCode].filter(Boolean).join(', ') : '';

function pinOf({ latlong, address }: DeliveryLocation, incoming: Incoming) {
  // Picking an area forgets the position but not its text.
  if (!latlong) return { titleLatLong: '', addressLatLong: '' };
  if (latlong === incoming.latlong && pinText(incoming)) {
    return { titleLatLong: incoming.titleLatLong ?? '', addressLatLong: incoming.addressLatLong ?? '' };
  }
  const comma = address.indexOf(',');
  return { titleLatLong: address.slice(0, Math.max(comma, 0)).trim(), addressLatLong: address.slice(comma + 1).trim() };
}

export function addressToSave(
  recipient: Recipient,
  location: DeliveryLocation,
  incoming: Incoming = {},
): SavedDeliveryAddress {
  const { latlong, zipCode, district, subDistrict, city } = location;
  return { ...recipient, latlong, zipCode, district, subDistrict, city, ...pinOf(location, incoming) };
}
