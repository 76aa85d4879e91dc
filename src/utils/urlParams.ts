type Value = string | true;

const LIST_NAME = /^(.*)\[(\d*)\]$/;

/** Values are not decoded; a name without one is true, a repeated name gives a list. */
export function getAllUrlParams(link?: string) {
  if (link === undefined) return undefined;
  const params = new Map<string, Value | Value[]>();
  const query = (link.split('?')[1] ?? '').split('#')[0];

  for (const piece of query.split('&').filter(Boolean)) {
    const [fullName, text] = piece.split('=');
    const value = text ?? true;
    const [, name = fullName, index] = LIST_NAME.exec(fullName) ?? [];
    const earlier = params.get(name);
    if (index === undefined && !earlier) {
      params.set(name, value);
    } else {
      const list = Array.isArray(earlier) ? earlier : earlier ? [earlier] : [];
      list[index ? Number(index) : list.length] = value;
      params.set(name, list);
    }
  }
  return Object.fromEntries(params);
}
