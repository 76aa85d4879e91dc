// What the file of a feature is written with.
export { internationalNumber, nameOf, type Account } from './accounts';
export { html, page } from './core/html';
export { file, json, ok, redirect, Refusal, refuse } from './core/replies';
export { pathOf, settings } from './core/settings';
export { issueFormula, sealLogin } from './core/signatures';
export { keptFor } from './core/state';
export { serverTime } from './core/time';
export type { Call, Feature, PageCall, SignedInCall, World } from './core/types';
export { demoNumbers } from './demoAccounts';
