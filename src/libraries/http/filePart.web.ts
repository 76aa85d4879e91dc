import type * as Phone from './filePart';

export const filePart: typeof Phone.filePart = async ({ uri, name, type }) =>
  new File([await (await fetch(uri)).blob()], name, { type });
