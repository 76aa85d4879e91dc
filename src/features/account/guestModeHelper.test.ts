import { CONST } from '@/config/CONST';
import { navigateToLink } from '@/features/web/textLinks';
import { AppRouteNavigate } from '@/navigation/reference';

jest.mock('@/navigation/reference', () => ({ AppRouteNavigate: jest.fn() }));

beforeAll(() => Object.assign(CONST.url, { website: 'https://kelvo.example' }));

it.each([
  ['https://kelvo.example/v2/bantuan/detail/cek-kuota?lang=id', 'FAQDETAIL', { alias: 'cek-kuota' }],
  ['https://kelvo.example/v2/bantuan/detail/cek-kuota/', 'FAQDETAIL', { alias: 'cek-kuota' }],
  ['https://other.example/v2/bantuan/detail/a', 'WEBVIEWPAGE', { uri: 'https://other.example/v2/bantuan/detail/a' }],
  ['https://kelvo.example/promo', 'WEBVIEWPAGE', { uri: 'https://kelvo.example/promo' }],
])('opens %s in %s', (link, route, params) => {
  navigateToLink(link);
  expect(AppRouteNavigate).toHaveBeenLastCalledWith(route, params);
});
