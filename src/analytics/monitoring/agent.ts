/*
 * Gives access to the Dynatrace agent, connecting on the first use and only in production.
 */
import { CONST } from '@/config/CONST';
import { connectDynatrace } from '@/libraries/dynatrace';
import { isProduction, onFirstUse } from '../guards';

/**
 * Read once at import, so a later change of build kind has no effect here.
 */
export const isDynatraceEnable = isProduction();

const connected = onFirstUse(() => connectDynatrace(CONST.dynatrace));

export const agent = () => (isDynatraceEnable ? connected() : undefined);
