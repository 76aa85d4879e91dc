import { ownEntry } from '@/utils/values';

/** A picture's or glyph's name that the compiler cannot check, such as one from a server. */
export type RuntimeKey = { key: string | null | undefined };

export function lookUp<Entry>(registry: Readonly<Record<string, Entry>>, name: string | RuntimeKey) {
  const key = typeof name === 'string' ? name : name.key;
  return ownEntry(registry, key ?? undefined);
}
