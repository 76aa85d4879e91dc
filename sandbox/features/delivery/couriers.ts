/*
 * Lists the couriers and prices a delivery, by parcel or by rider. Parcels are priced by the zone
 * of the postal code and the weight, riders by the distance to the pinned spot. priceList shows
 * all offers to the app, and goodsFee works out the same offers again to charge the chosen one, so
 * the two agree as long as both go through parcelOffer and riderOffer.
 */
import { keptFor, ok, refuse, type Call, type World } from '../../kit';
import { mediaPicture } from '../media';
import { areaAt, areaOf, type Zone } from './areas';

/** The instant courier works around the clock here, unless a test sends it home. */
export const couriersOf = keptFor((_: World) => ({ isInstantOff: false }));

export function courierList(call: Call) {
  const { inLanguage } = call;
  // The part before the dash is the group and picks the icon, so 'jne-reg' and 'jne-yes' share
  // 'courier-jne'. Whatever is in besides comes last and replaces the defaults.
  const option = (value: string, title: string, besides: object = {}) => {
    const [group] = value.split('-');
    const icon = mediaPicture(call, `courier-${group}`);
    return { value, title, group, icon, url: '', body: title, flat_price: '0', discount_price: '0', ...besides };
  };
  const byRider = (id: string, en: string) => ({
    additional_information: inLanguage(`<p>${id}</p>`, `<p>${en}</p>`),
    opening_hours: inLanguage(
      'Senin-Jumat:08.00-20.00|Sabtu-Minggu:09.00-17.00',
      'Mon-Fri:08.00-20.00|Sat-Sun:09.00-17.00',
    ),
  });

  return ok({
    regular: [
      option('jne-reg', 'JNE Reguler', { flat_price: '10000' }),
      option('jne-yes', 'JNE YES', {
        discount_price: '5000',
        additional_information: inLanguage(
          '<p>Bayar sebelum pukul 14.00 supaya sampai besok.</p>',
          '<p>Pay before 14.00 to have it tomorrow.</p>',
        ),
      }),
    ],
    instant: [
      option('gosend-sameday', 'GoSend Same Day', byRider('Diantar hari ini juga.', 'Delivered the same day.')),
      option(
        'gosend-instant',
        'GoSend Instant',
        byRider('Pastikan ada yang menerima di titik lokasi.', 'Make sure that somebody is at the pinned spot.'),
      ),
    ],
  });
}

/**
 * Not used for pricing here; the area search sends it along with each postal code it finds.
 */
export const conditions: Record<Zone, object> = {
  jakarta: { JNE: { REG: 'free', YES: 'transparent|discount' }, GoSend: { Instant: 'transparent' } },
  java: { JNE: { REG: 'flat', YES: 'transparent|discount' } },
  islands: { JNE: { REG: 'transparent' } },
};

/**
 * Rupiah per started kilogram. A zone without an overnight price has no next-day delivery.
 */
const perKilogram: Record<Zone, { regular: number; days: string; overnight?: number }> = {
  jakarta: { regular: 9_000, days: '1-2', overnight: 18_000 },
  java: { regular: 16_000, days: '2-3', overnight: 28_000 },
  islands: { regular: 34_000, days: '3-5' },
};

/**
 * Returns prices, or a short code in their place: 'NA' where riders do not go, 'OF' while the
 * courier is off. Callers must check for an object before reading a price.
 */
function riderOffer({ world, inLanguage }: Call, latlong: string) {
  // Goes by the pin, not the postal code. A missing or unreadable pin has no area and also ends
  // here.
  if (areaAt(latlong)?.zone !== 'jakarta') return 'NA';
  if (couriersOf(world).isInstantOff) return 'OF';
  const [latitude, longitude] = latlong.split(',').map(Number);
  // Straight-line distance from the centre of Menteng Dalam, at some 111 km to a degree, rounded
  // up. A pin at Gambir (-6.1754,106.8272) is 5.7 km away and counts as 6: 15,000 for Same Day and
  // 30,000 for Instant.
  const kilometres = Math.ceil(Math.hypot(latitude + 6.2243, longitude - 106.8429) * 111);
  return {
    'Same Day': {
      price: 12_000 + kilometres * 500,
      duration: inLanguage('Tiba dalam 6-8 jam', 'Arrives in 6-8 hours'),
    },
    Instant: { price: 15_000 + kilometres * 2_500, duration: inLanguage('Tiba dalam 1-2 jam', 'Arrives in 1-2 hours') },
  };
}

function parcelOffer({ inLanguage }: Call, zone: Zone, grams: number) {
  const { regular, days, overnight } = perKilogram[zone];
  // Each started kilogram counts, and at least one: 1,200 grams to Java is 2 kg, so 32,000 regular
  // and 56,000 overnight. Zero grams still pays for 1 kg.
  const kilograms = Math.max(1, Math.ceil(grams / 1000));
  return {
    [zone === 'jakarta' ? 'CTC' : 'REG']: {
      price: String(regular * kilograms),
      duration: inLanguage(`Tiba dalam ${days} hari`, `Arrives in ${days} days`),
    },
    YES: {
      price: overnight ? String(overnight * kilograms) : 'NA',
      duration: inLanguage('Tiba besok', 'Arrives tomorrow'),
    },
  };
}

export function priceList(call: Call, zipCode?: string) {
  const { item_weight, latlong = '' } = call.query;
  const area = areaOf(zipCode);
  if (!area) return refuse('postal code not found');
  // A weight that is missing or no number becomes 0, which parcelOffer charges as one kilogram.
  return ok([{ JNE: parcelOffer(call, area.zone, Number(item_weight) || 0) }, { GoSend: riderOffer(call, latlong) }]);
}

/** What the courier of a `shipping_information` asks for goods; NaN where it does not go. */
export function goodsFee(call: Call, shipping: Record<string, unknown>, grams: number) {
  const area = areaOf(String(shipping.shipping_receiver_zipcode));
  if (!area) return NaN;
  // Only one of CTC and REG is present: CTC within Jakarta, REG elsewhere. The app's 'jne-reg'
  // stands for either.
  const { CTC, REG, YES } = parcelOffer(call, area.zone, grams);
  const rider = riderOffer(call, String(shipping.shipping_receiver_longlat));
  const offers: Record<string, { price: string | number } | undefined> = {
    'jne-reg': CTC ?? REG,
    'jne-yes': YES,
    ...(typeof rider === 'object' && { 'gosend-sameday': rider['Same Day'], 'gosend-instant': rider.Instant }),
  };
  // An unknown courier, a rider that does not come and an overnight price of 'NA' all end as NaN,
  // so the caller has to test for it before adding the fee.
  return Number(offers[String(shipping.shipping_type)]?.price);
}
