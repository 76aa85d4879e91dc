/*
 * Defines the events for the HTTP 429 and 500 popups under one screen name per popup. Two handlers
 * lack the code in their names: onClickRefresh belongs to 429, onClickConfirm to 500.
 */
import { event } from './rows';

export const analyticErrorHttp = {
  onLoadErrorHTTPCode429: event('error_429_popup', 'Error 429 Popup'),
  onClickClose429: event('error_429_close', 'Error 429 Popup'),
  onClickHyperlink429: event('error_429_link', 'Error 429 Popup'),
  onClickRefresh: event('error_429_refresh', 'Error 429 Popup'),
  onLoadErrorHTTPCode500: event('error_500_popup', 'Error 500 Popup'),
  onClickClose500: event('error_500_close', 'Error 500 Popup'),
  onClickHyperlink500: event('error_500_link', 'Error 500 Popup'),
  onClickConfirm: event('error_500_confirm', 'Error 500 Popup'),
};
