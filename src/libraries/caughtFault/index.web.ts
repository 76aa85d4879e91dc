/*
 * Raises a survived error as an uncaught one while driven.
 */
import { isDriven } from '../standIn';
import type * as Phone from './index';

export const flagCaughtFault: typeof Phone.flagCaughtFault = error => {
  if (isDriven()) reportError(error);
};
