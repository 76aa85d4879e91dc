/*
 * Reports the survey's opening, closing and notification click, each with a time stamp.
 */
import { inEveryBuild } from '../guards';
import { slashedStamp } from '../stamps';
import { send, stampedEvent } from './rows';

/**
 * The notification row builds its stamp by hand because stampedEvent would limit it to production.
 */
export const analyticSurvey = {
  onLoadSurvey: stampedEvent('survey_load', 'Survey'),
  onCloseSurvey: stampedEvent('survey_close_click', 'Survey'),
  onNotificationSurvey: inEveryBuild(() => send('notif_survey_click', 'Notification', { timestamp: slashedStamp() })),
};
