export type TrackingStep = { date: string; message: string };

export type ShipmentTracking = { awb?: string; shippingType?: string; trackingList?: TrackingStep[] | null };

type InstantStatus = { date: string; status?: string | null } & Partial<
  Record<'driver_name' | 'driver_phone' | 'driver_photo', string | null>
>;

/** Oldest entry first. */
export type InstantCourierTracking = { tracking?: InstantStatus[] | null; link_track?: string | null };

export type TrackingGuide = { delivery_desc?: string | null };

export type Warehouse = Record<'name' | 'phone' | 'address', string>;

export type TrackingScreenState = {
  phone: string;
  orderId: string;
  /** The courier alone, without its service. */
  shippingType: string;
  /** The courier with its service, which has a guide of its own. */
  service: string;
  trackingId: string | null;
  warehouse: Warehouse | null;
  trackingList: TrackingStep[];
  /** The courier has told its steps. */
  isTracked: boolean;
  latestStatus: string;
  driverName: string;
  driverPhone: string;
  driverImg: string;
  trackingLink: string;
};
