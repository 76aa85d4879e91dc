// One line for each feature; such a file exports its `Feature` under its own name.
export { appSettings } from './appSettings';
export { catalogue } from './catalogue';
export { enrichment } from './enrichment';
export { eventLog } from './eventLog';
export { identity } from './identity';
export { line } from './line';
export { media } from './media';
export { notifications } from './notifications';
export { orders } from './orders';
export { payments } from './payments';
export { phoneLogin } from './phoneLogin';
export { profile } from './profile';
export { referral } from './referral';
export { session } from './session';
export { site } from './site';
export { unbinding } from './unbinding';
export { welcome } from './welcome';
