/*
 * Asks for calendar access, reads the titles of a period's events and saves new ones, in a
 * calendar that `ownCalendar` picks afresh for each call. Where it finds none, reading gives an
 * empty list and saving does nothing, both without an error.
 */
import {
  getCalendarPermissions,
  getCalendars,
  getDefaultCalendarSync,
  requestCalendarPermissions,
} from 'expo-calendar';
import { isIos } from '../platform';

/** The times are ISO 8601 texts. */
export type CalendarEvent = { title: string; startDate: string; endDate: string };

/** Android names no default calendar, and a phone without an account has none at all. */
async function ownCalendar() {
  if (isIos) return getDefaultCalendarSync();
  const writable = (await getCalendars()).filter(({ allowsModifications }) => allowsModifications);
  // Of two writable calendars A and B, a primary B wins; with no primary one, A does.
  return writable.find(({ isPrimary }) => isPrimary) ?? writable.at(0);
}

export async function requestCalendarAccess() {
  await requestCalendarPermissions();
  return (await getCalendarPermissions()).granted;
}

export async function readEventTitles(from: string, until: string) {
  const events = await (await ownCalendar())?.listEvents(new Date(from), new Date(until));
  return (events ?? []).map(({ title }) => title);
}

export async function saveCalendarEvent({ title, startDate, endDate }: CalendarEvent) {
  await (await ownCalendar())?.createEvent({ title, startDate: new Date(startDate), endDate: new Date(endDate) });
}
