/**
 * A browser lacks most of a phone. Its stand-ins start from `window.kelvoSetup` and are driven through
 * `window.kelvo`, by a journey or by hand in the console. On a phone there is neither.
 */
export const standInSetting = <T>(_name: string): T | undefined => undefined;

export const offerControls = (_name: string, _controls: object): void => {};

/** Whether the page was opened with a `kelvoSetup`, as journeys open it. */
export const isDriven = (): boolean => false;
