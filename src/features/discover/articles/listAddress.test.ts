import { allArticles, pageAddress } from './listAddress';

const partner = { id: 1, type: 'Kaki Ringan', url: 'https://a.example/list?discover=1&_sort=order_article:ASC' };
const portal = { id: 2, type: 'Questra', url: 'https://a.example/questra' };

test.each([
  ['all, newest first', allArticles, 'new', 0, /list-v3\?_start=0&_limit=20&_sort=published_at:DESC$/],
  ['the page after 20', allArticles, 'new', 20, /\?_start=21&/],
  [
    'a partner, without its own order',
    partner,
    'populer',
    0,
    /list\?discover=1&_start=0&_limit=20&_sort=views_count:DESC$/,
  ],
  ['the games portal', portal, 'new', 0, /questra\?_start=0&_limit=20&_sort=pubDate:DESC$/],
] as const)('the address of %s', (_, category, sort, loaded, address) => {
  expect(pageAddress(category, sort, loaded)).toMatch(address);
});
