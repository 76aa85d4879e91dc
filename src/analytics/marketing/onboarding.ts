/*
 * Reports the first steps in the app; the page number becomes part of the event name, so page 2
 * sends welcome_page2_screenview.
 */
import { CONST } from '@/config/CONST';
import { inProduction } from '../guards';
import { tag, tagged } from './rows';

export const insiderOnboarding = {
  firstOpen: inProduction(() => tag('first_open', { apk_version: CONST.appVersion })),
  clickButtonRoduz: tagged('roduz_buttonclick'),
  onLoadWelcomePage: inProduction((page: number) =>
    tag(`welcome_page${page}_screenview`, { apk_version: CONST.appVersion }),
  ),
};
