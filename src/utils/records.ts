type Keyed<Value> = Readonly<Record<string, Value>>;

export const lowercaseObject = <Value>(record?: Keyed<Value> | null) =>
  Object.fromEntries(Object.entries(record ?? {}).map(([key, value]) => [key.toLowerCase(), value]));

export function sortCheckoutItems<Group>(groups: Keyed<Group> = {}): Record<string, Group> {
  const { nontelco, ...others } = groups;
  return 'nontelco' in groups ? { nontelco, ...others } : others;
}
