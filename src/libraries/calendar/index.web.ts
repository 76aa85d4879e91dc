/*
 * Keeps saved events in an array in the page's memory, so a reload empties it.
 */
import { requestAndroidPermission } from '../permissions';
import { offerControls } from '../standIn';
import type * as Phone from './index';

/** `permissions: { calendar: 'blocked' }` refuses the calendar; `calendar.events` tells what was saved. */
const events: Phone.CalendarEvent[] = [];

offerControls('calendar', { events: () => events });

export const requestCalendarAccess: typeof Phone.requestCalendarAccess = () =>
  requestAndroidPermission('WRITE_CALENDAR');

/**
 * Compares the texts themselves, which follows time only while all have the same ISO format and
 * offset. Events that just touch an edge count.
 */
export const readEventTitles: typeof Phone.readEventTitles = async (from, until) =>
  events.filter(({ startDate, endDate }) => startDate <= until && endDate >= from).map(({ title }) => title);

export const saveCalendarEvent: typeof Phone.saveCalendarEvent = async event => void events.push(event);
