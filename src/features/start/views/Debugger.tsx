import { CONST } from '@/config/CONST';
import { NetworkLogger } from './NetworkLogger';

export function Debugger() {
  return __DEV__ && !CONST.isDisableLog ? <NetworkLogger /> : null;
}
