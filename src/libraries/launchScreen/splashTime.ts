/**
 * The default splash time for both the phone and the browser.
 */
export const SPLASH_TIME = 1500;
