// One line for each helper group. A name that two groups export does not compile.
export * from './device';
export * from './durations';
export * from './navParams';
export * from './numbers';
export * from './orderStatus';
export * from './values';
export * from './sealHelper';
export * from './storage';
export * from '@/analytics/errorLog';
export * from '@/api/signingHelper';
