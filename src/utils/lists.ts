export interface Filler {
  key: string;
  empty: true;
}

export function sortingSection<Item>(a: Item, b: Item, field: keyof Item) {
  const [first, second] = [a[field] ?? '', b[field] ?? ''];
  if (first > second) return 1;
  return first < second ? -1 : 0;
}

/** Rows of the given size; fillers complete the last one. */
export function formatDataIntoChunks<Item>(list: readonly Item[] = [], size = 1) {
  return Array.from({ length: Math.ceil(list.length / size) }, (_, row) =>
    Array.from({ length: size }, (_, column): Item | Filler => {
      const index = row * size + column;
      return index < list.length ? list[index] : { key: `blank-${column}`, empty: true };
    }),
  );
}
