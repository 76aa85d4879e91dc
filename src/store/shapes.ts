/** A record whose fields the store never reads. The feature that fills it narrows the type in its slice. */
export type OpenRecord = Record<string, unknown>;

export type Bilingual<Value = string> = { id: Value; en: Value };

export type LoadState<Data> = { isLoading: boolean; isError: boolean; data: Data };

export const doNothing = () => {};
