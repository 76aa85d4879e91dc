/*
 * Translates a delivery address between three sets of names: addressOf turns the loaded profile's
 * into the form's, and addressFields turns the form's into those of an update.
 */
import type { NonTelcoDelivery } from '@/store/slices/nontelco';
import type { ProfileAddress } from '@/store/slices/profile';

/**
 * Without a held address the result is an empty object, so a caller can read a field unchecked.
 */
export const addressOf = (held?: ProfileAddress | null): Partial<NonTelcoDelivery> =>
  held
    ? {
        name: held.receiverName,
        phone: held.receiverNumber,
        address: held.receiverAddress,
        latlong: held.receiverLonglat,
        zipCode: held.receiverZipcode,
        district: held.receiverDistrict,
        subDistrict: held.receiverSubdistrict,
        city: held.receiverCity,
        titleLatLong: held.titleLatLong,
        addressLatLong: held.addressLatLong,
      }
    : {};

/**
 * Missing map titles go out as empty texts, so both keys are sent with a value.
 */
export const addressFields = (saved: NonTelcoDelivery) => ({
  receiver_name: saved.name,
  receiver_number: saved.phone,
  receiver_address: saved.address,
  receiver_longlat: saved.latlong,
  receiver_zipcode: saved.zipCode,
  receiver_district: saved.district,
  receiver_subdistrict: saved.subDistrict,
  receiver_city: saved.city,
  title_latlong: saved.titleLatLong ?? '',
  address_latlong: saved.addressLatLong ?? '',
});
