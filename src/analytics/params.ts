export type Value = string | number | boolean | null | undefined;

export type Params = Readonly<Record<string, Value>>;

/** A parameter record that must name every `Needed` key and may name the `Optional` ones. */
export type Fields<Needed extends string, Optional extends string = never> = Record<Needed, Value> &
  Partial<Record<Optional, Value>>;

export const asText = (value: Value) => String(value ?? '');

export const asNumber = (value: Value) => Number(value) || 0;

export const CURRENCY = 'IDR';
