// One line for each feature; such a file exports its `Feature` under its own name.
export { appSettings } from './appSettings';
export { enrichment } from './enrichment';
export { eventLog } from './eventLog';
export { identity } from './identity';
export { notifications } from './notifications';
export { profile } from './profile';
export { session } from './session';
export { site } from './site';
export { media } from './media';
export { referral } from './referral';
export { welcome } from './welcome';
