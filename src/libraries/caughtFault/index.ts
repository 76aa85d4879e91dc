/** Tells whoever drives the app of an error that the app has survived. Nobody drives a phone. */
export function flagCaughtFault(_error: unknown): void {}
