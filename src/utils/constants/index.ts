// Most values travel to servers or stand in links, so they keep their spelling, slips included.
export * from './account';
export * from './content';
export * from './failures';
export * from './gifting';
export * from './links';
export * from './orders';
export * from './payment';
export * from './support';
