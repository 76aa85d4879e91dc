/*
 * Replaces the listed console methods with empty functions and quiets the on-screen log box;
 * nothing here restores them.
 */
import { LogBox } from 'react-native';

const OUTPUTS = ['log', 'group', 'warn', 'error', 'info', 'debug', 'exception'];

export function disableLog() {
  const silence = Object.fromEntries(OUTPUTS.map(output => [output, () => {}]));
  Object.assign(console, silence, { reportErrorsAsExceptions: false });
  LogBox.ignoreAllLogs();
  return null;
}
