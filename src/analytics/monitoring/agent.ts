import { CONST } from '@/config/CONST';
import { connectDynatrace } from '@/libraries/dynatrace';
import { isProduction, onFirstUse } from '../guards';

export const isDynatraceEnable = isProduction();

export const agent = onFirstUse(() => (isDynatraceEnable ? connectDynatrace(CONST.dynatrace) : undefined));
