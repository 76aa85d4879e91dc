import { CONST } from '@/config/CONST';
import { connectDynatrace } from '@/libraries/dynatrace';
import { isProduction, onFirstUse } from '../guards';

const connected = onFirstUse(() => connectDynatrace(CONST.dynatrace));

export const agent = () => (isProduction() ? connected() : undefined);
