import { getValueTrim } from './values';

type Titles = Partial<Record<'id' | 'en', string | null>>;

const usable = (title?: string | null) => getValueTrim(title).replace(/^-$/, '');

export function mappingChipPages<Page extends object>({
  data,
  lang = 'id',
  exclude = [],
  keys,
}: {
  data?: readonly Page[] | null;
  lang?: keyof Titles;
  exclude?: readonly unknown[];
  keys: Record<'id' | 'title', keyof Page>;
}) {
  return (data ?? []).map((page, index) => {
    const id = page[keys.id];
    const titles: Titles | undefined = page[keys.title] || undefined;
    const title = usable(titles?.[lang]) || usable(titles?.[lang === 'id' ? 'en' : 'id']) || String(id ?? '');
    return { id: id || String(index), title: titles && !exclude.includes(id) ? title : '' };
  });
}
