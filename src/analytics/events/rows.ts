import { logEvent, setCurrentScreen } from '../firebaseAnalytics';
import { inProduction } from '../guards';
import type { Fields, Params } from '../params';
import { slashedStamp } from '../stamps';

export function send(name: string, screen?: string, params?: Params) {
  if (screen) void setCurrentScreen(screen);
  void logEvent(name, params);
}

export const event = (name: string, screen?: string) => inProduction(() => send(name, screen));

/** The caller's record, with the named fields, is the event's parameters. */
export const eventWith = <Needed extends string, Optional extends string = never>(name: string, screen?: string) =>
  inProduction((params: Fields<Needed, Optional>) => send(name, screen, params));

/** For events whose fields nobody has laid down: any record, or none. */
export const openEvent = (name: string, screen?: string) =>
  inProduction((params?: Params) => send(name, screen, params));

/** Makes rows whose parameters come from the clock or from the caller's arguments. */
export const eventsBuilding =
  <Args extends unknown[]>(paramsOf: (...args: Args) => Params) =>
  (name: string, screen?: string) =>
    inProduction((...args: Args) => send(name, screen, paramsOf(...args)));

export const stampedEvent = eventsBuilding(() => ({ timestamp: slashedStamp() }));

export const eitherEvent = (whenSet: string, otherwise: string, screen?: string) =>
  inProduction((flag?: boolean) => send(flag ? whenSet : otherwise, screen));
