import { CONST } from '@/config/CONST';
import { recorder, type ReportService } from '@/libraries/reportRecorder';

export { recorder };

/**
 * Starts from an empty record in the given configuration. AppsFlyer and Dynatrace keep the one they were loaded in:
 * import them through `@/`, which loads at the first use, and call this before it.
 */
export function reportAs(configuration: 'prod' | 'dev') {
  Object.assign(CONST, { activeConfig: configuration });
  recorder.clear();
  recorder.set({});
}

/** Lets the reports that wait for an identifier go out. Needs real timers. */
export const reportsSent = () => new Promise(resolve => setTimeout(resolve));

/** What was reported, in order, as "firebase event help_screenView". */
export const reportLines = (only?: ReportService) =>
  recorder.all(only).map(({ service, kind, name }) => [service, kind, name].filter(Boolean).join(' '));

export const paramsOf = (service: ReportService, event: string) =>
  recorder.events(service).findLast(({ name }) => name === event)?.params;
