type Ordered = { order?: number | string | null };

/** The first article of each list until two are picked, then the second. */
export function sortingNews<Article>(
  lists: Readonly<Record<string, readonly Article[] | undefined>> = {},
  keys: readonly string[] = [],
) {
  const picked: Article[] = [];
  for (const key of keys) {
    const article = lists[key]?.[picked.length < 2 ? 0 : 1];
    if (article) picked.push(article);
  }
  return picked;
}

export const mapNews = <Article extends Ordered>(articles: readonly Article[] = []) =>
  articles.map((article): Omit<Article, 'order'> & { order: number | null } => {
    const order = parseInt(String(article.order), 10);
    return { ...article, order: Number.isNaN(order) ? null : order };
  });

export const getNewsWithOrder = <Article extends Ordered>(articles: readonly Article[] = []) =>
  articles.filter(({ order }) => order).sort((a, b) => Number(a.order) - Number(b.order));
