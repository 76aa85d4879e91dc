import type { OrderDetail } from '@/store/slices/order';
import { convertSpecialCharToString } from '@/utils/html';
import type {
  InstantCourierTracking,
  ShipmentTracking,
  TrackingGuide,
  TrackingScreenState,
  TrackingStep,
} from './records';

/** What an answer says. Every other field keeps its value. */
export type TrackingChange = Partial<TrackingScreenState>;

export const IN_PROGRESS = 'In Progress';
export const INSTANT_COURIER = 'gosend';
const SHOWN_STEPS = 5;

export const NOTHING_TRACKED: TrackingScreenState = {
  phone: '',
  orderId: '',
  shippingType: '',
  service: '',
  trackingId: null,
  warehouse: null,
  trackingList: [],
  isTracked: false,
  latestStatus: IN_PROGRESS,
  driverName: '',
  driverPhone: '',
  driverImg: '',
  trackingLink: '',
};

export const courierOf = (shippingType?: string | null) => (shippingType ?? '').split('-')[0];

export const fromOrder = (detail: OrderDetail): TrackingChange => ({
  shippingType: courierOf(detail.shipping_type),
  service: detail.shipping_type ?? '',
  trackingId: detail.order_shipping?.air_way_bills ?? null,
  warehouse: {
    name: detail.shipping_from_name ?? '',
    phone: detail.shipping_from_number ?? '',
    address: detail.shipping_from_address ?? '',
  },
});

export const fromShipment = ({ awb, shippingType, trackingList }: ShipmentTracking): TrackingChange => ({
  ...(awb && { trackingId: awb }),
  ...(shippingType && { shippingType: courierOf(shippingType) }),
  ...(Array.isArray(trackingList) && { trackingList }),
});

export function fromInstantCourier({ tracking, link_track }: InstantCourierTracking): TrackingChange {
  const latest = tracking?.at(-1);
  if (!tracking || !latest) return {};
  return {
    trackingList: tracking.map(({ date, status }) => ({ date, message: status ?? '' })),
    latestStatus: latest.status ?? IN_PROGRESS,
    driverName: latest.driver_name ?? '',
    driverPhone: latest.driver_phone ?? '',
    driverImg: latest.driver_photo ?? '',
    trackingLink: link_track ?? '',
  };
}

export const guideText = (guide?: TrackingGuide) => (guide?.delivery_desc ?? '').replace(/<[^>\r]*>/g, '');

export const guideSteps = (guide: string) => (guide ? convertSpecialCharToString(guide).split('|') : []);

/** The latest first. */
export const initTrackingList = (steps: readonly TrackingStep[]): TrackingStep[] => steps.slice(-SHOWN_STEPS).reverse();

/** Signs like "*" and "#" would make the dialler run a code. */
export function dialLink(phone?: string) {
  const number = String(phone ?? '').replace(/[^\d+]/g, '');
  return number && `tel:${number}`;
}
