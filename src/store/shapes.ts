export type Bilingual<Value = string> = { id: Value; en: Value };

export type LoadState<Data> = { isLoading: boolean; isError: boolean; data: Data };

export const doNothing = () => {};
