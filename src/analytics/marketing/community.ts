/*
 * Reports the view of one community page as an event without parameters.
 */
import { tagged } from './rows';

export const insiderCommunity = {
  onLoadKelvoSpacePage: tagged('kelvospace_screenview'),
};
