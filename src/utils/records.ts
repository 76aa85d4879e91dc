type Keyed<Value> = Readonly<Record<string, Value>>;

export const objectToArray = <Value extends object>(record?: Keyed<Value> | null) =>
  Object.entries(record ?? {}).map(([key, value]) => ({ ...value, key }));

export const getObjectValuesAsArray = <Value>(record?: Keyed<Value> | null) => Object.values(record ?? {});

export function transformObjectKey<Value extends object>(request: {
  data?: Keyed<Value> | readonly Value[] | null;
  newKey?: keyof Value;
}): Record<string, Value> {
  const { data, newKey } = request;
  return Object.fromEntries(Object.values(data ?? {}).map(value => [newKey && value[newKey], value]));
}

export const lowercaseObject = <Value>(record?: Keyed<Value> | null) =>
  Object.fromEntries(Object.entries(record ?? {}).map(([key, value]) => [key.toLowerCase(), value]));

export const getPackageRecommendation = (packages?: Keyed<{ isRecommendation?: unknown }> | null) =>
  getObjectValuesAsArray(packages).some(item => item?.isRecommendation);

export function sortCheckoutItems<Group>(groups: Keyed<Group> = {}): Record<string, Group> {
  const { nontelco, ...others } = groups;
  return 'nontelco' in groups ? { nontelco, ...others } : others;
}
