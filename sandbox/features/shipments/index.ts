/*
 * Answers the app's questions about where an order is. An order is found by either of its numbers,
 * its courier is checked, and the times of its journey are matched by index with the stage texts.
 * Parcels and instant deliveries have separate calls, and each refuses the other's orders. The
 * desk's own pages are mounted here as well.
 */
import { html, ok, page, refuse, serverTime, type Call, type Feature } from '../../kit';
import { mediaPicture } from '../media';
import { courierOf } from '../orders/shipping';
import { shipmentDesk } from './desk';
import { findShipped, journeyOf } from './parcels';
import { parcelStages, riderStages } from './stages';

/**
 * Turns 2025-03-09 14:05:33 into 09-03-2025 14:05. The fourth group takes exactly five characters,
 * which drops the seconds.
 */
const courierTime = (instant: number) => serverTime(instant).replace(/^(\d+)-(\d+)-(\d+) (.{5}).*/, '$3-$2-$1 $4');

/**
 * The three fields are present either way, and null until a driver is found.
 */
const driverOf = (call: Call, isFound: boolean) => ({
  driver_name: isFound ? 'Agus Setiawan' : null,
  driver_phone: isFound ? '+62 812-5550-0142' : null,
  driver_photo: isFound ? mediaPicture(call, 'avatar-2') : null,
});

function guideFor({ query, inLanguage }: Call) {
  // The prefix of the value picks the guide, so a value that doesn't start with 'gosend-' gets the
  // parcel steps.
  const steps = query.value.startsWith('gosend-')
    ? [
        inLanguage('Driver mengambil pesananmu di gudang kami.', 'A driver collects your order at our warehouse.'),
        inLanguage('Pastikan HP penerima aktif dan bisa ditelepon.', "Keep the recipient's phone on for a call."),
        inLanguage(
          'Kalau gagal diantar, pesananmu bisa diambil di gudang.',
          "If it can't be delivered, you can pick it up at the warehouse.",
        ),
      ]
    : [
        inLanguage('Pesananmu dikirim pada hari kerja berikutnya.', 'Your order leaves us on the next working day.'),
        inLanguage(
          'Salin <b>nomor resi</b> buat melacak paket di situs kurir.',
          "Copy the <b>tracking number</b> to follow it on the courier's site.",
        ),
        inLanguage('Pastikan ada yang menerima paket di alamatmu.', 'Make sure somebody is at your address.'),
      ];
  // The steps travel as one string with '|' between them, so a step's own text must not contain
  // that character.
  return ok({ delivery_desc: `<p>${steps.join('|')}</p>` });
}

export const shipments: Feature = {
  signedIn: {
    getTracking({ account, body, inLanguage }) {
      // The second number is read only when the first is null or undefined; an empty string would
      // still be looked up.
      const order = findShipped(account, body.bss_order_id ?? body.order_id);
      if (!order || courierOf(order) !== 'jne') return refuse('shipment not found');
      // The index of a time picks its text, so a journey must not hold more times than there are
      // stages.
      const steps = journeyOf(account, order).reachedAt.map((at, stage) => ({
        date: courierTime(at),
        message: inLanguage(...parcelStages[stage]),
      }));
      return ok(steps, { awb: order.shipping?.air_way_bills, shipping_type: order.record.shipping_type });
    },

    reqTrackingGosend(call) {
      const order = findShipped(call.account, call.query.bss_order_id);
      if (!order || courierOf(order) !== 'gosend') return refuse('shipment not found');
      const { reachedAt, isSentBack } = journeyOf(call.account, order);
      // A journey sent back at its third time reads Finding Driver, Driver Allocated, Rejected:
      // the last status alone is replaced. Stage 0 has no driver yet.
      const tracking = reachedAt.map((at, stage) => ({
        date: courierTime(at),
        status: isSentBack && stage === reachedAt.length - 1 ? 'Rejected' : riderStages[stage],
        ...driverOf(call, stage > 0),
      }));
      const livePage = `${call.origin}/courier/${order.shipping?.air_way_bills}`;
      // The link stays empty until a second time is reached, which is also when a driver first
      // appears.
      return ok({ tracking, link_track: tracking.length > 1 ? livePage : '' });
    },

    getTrackingGuide: call => (call.query.value ? guideFor(call) : refuse('value is required')),
  },

  pages: {
    ...shipmentDesk,
    '/courier/:waybill': ({ params }) =>
      page(
        'Live tracking',
        html`<p>Di server sungguhan, posisi driver untuk kiriman ${params.waybill} tampil di sini.</p>`,
      ),
  },
};
