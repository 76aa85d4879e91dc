export const NETWORK_ERROR_UPPER = 'NETWORK ERROR';
export const NETWORK_ERROR = 'Error: Network Error';
/** What a step's wait rejects with when the step was called off. It is no failure: show and report nothing for it. */
export const CALLED_OFF = 'called_off';
export const RELOGIN = 'please relog';
