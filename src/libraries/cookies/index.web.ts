import type * as Phone from './index';

/** A browser sends none with requests to other hosts. */
export const clearCookies: typeof Phone.clearCookies = () => {};
