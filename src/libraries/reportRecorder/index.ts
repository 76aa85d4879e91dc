import { standInSetting } from '../standIn';

export type ReportService = 'firebase' | 'adjust' | 'appsFlyer' | 'insider' | 'dynatrace';

export interface Report {
  service: ReportService;
  /** What the service was asked to do: "event", "screen", "start", "user", "action" and so on. */
  kind: string;
  name?: string;
  params?: object;
}

export interface ReportSetup {
  /** These services throw at every call. */
  failing?: ReportService[];
  /** null: the install has not been attributed yet. */
  attribution?: { adid?: string; trackerToken?: string; trackerName?: string } | null;
  advertisingId?: string;
}

const KEPT_REPORTS = 2000;

let reports: Report[] = [];
let setup = standInSetting<ReportSetup>('reports') ?? {};

export const serviceCallbacks: {
  onInsiderNotificationOpen?: (notification: Record<string, unknown>) => void;
  onAppsFlyerLink?: (url: string) => void;
} = {};

export const reportSetup = () => setup;

/** Stands in for one reporting service: keeps what it would have been sent. */
export const recorderOf = (service: ReportService) => (kind: string, name?: string, params?: object) => {
  if (setup.failing?.includes(service)) throw new Error(`${service} is out of order`);
  reports = [...reports.slice(1 - KEPT_REPORTS), { service, kind, name, params }];
};

export const recorder = {
  all: (service?: ReportService) => reports.filter(report => !service || report.service === service),
  events: (service: ReportService = 'firebase') => recorder.all(service).filter(({ kind }) => kind === 'event'),
  eventNames: (service?: ReportService) => recorder.events(service).map(({ name }) => name),
  clear() {
    reports = [];
  },
  set(next: ReportSetup) {
    setup = next;
  },
  openInsiderNotification: (notification: Record<string, unknown>) =>
    serviceCallbacks.onInsiderNotificationOpen?.(notification),
  openAppsFlyerLink: (url: string) => serviceCallbacks.onAppsFlyerLink?.(url),
};
