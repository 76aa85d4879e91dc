import { underCover } from '@/api/underCover';
import { getAllBrandList, getBrandDetail } from '@/features/loyalty/actions';
import { hasBrands } from '@/features/loyalty/rewards/finding';
import { AppRoutePushStack, AppRouteReset } from '@/navigation/reference';
import { runtimeRoute, type RouteEntry } from '@/navigation/routes';
import {
  DL_SLUG_CREDIT,
  DL_SLUG_CREDIT_CART,
  DL_SLUG_CREDIT_CHECKOUT,
  DL_SLUG_PACKAGE,
  DL_SLUG_PACKAGE_CART,
  DL_SLUG_PACKAGE_CHECKOUT,
  DL_SLUG_PACKAGE_DETAIL,
  DL_SLUG_PRODUCTS,
  DL_SLUG_PRODUCTS_CART,
  DL_SLUG_PRODUCTS_CHECKOUT,
  DL_SLUG_PRODUCTS_DETAIL,
  DL_SLUG_REWARDS,
  DL_SLUG_REWARDS_MERCHANT,
  DL_SLUG_TOPPING,
  DL_SLUG_TOPPING_CART,
  DL_SLUG_TOPPING_CATEGORY,
  DL_SLUG_TOPPING_CHECKOUT,
} from '@/utils/constants';
import type { AppDispatch } from '@/store/types';
import { unescaped, type LinkParams } from '@/utils/links';
import { hasSwitch } from './conditions';
import { shopEntry } from './shopEntry';
import type { DeeplinkOption, LinkRun } from './types';

/** Its query may be missing. */
type SlugRun = Pick<LinkRun, 'link' | 'option' | 'dispatch'> & { params: LinkRun['params'] | null };

/** What to do with the slug, and the slug; or neither. A type such as "package?cart=" names the slug's parameter. */
function wantedProduct(params: Partial<LinkParams> | null, types: readonly string[]) {
  const found = types.map(slugType => ({ slugType, slugValue: params?.[slugType.split(/[?=]/)[1]] }));
  return found.find(({ slugValue }) => slugValue) ?? {};
}

function openAbove(home: RouteEntry, target: RouteEntry, option: DeeplinkOption) {
  if (option.page === 'NOTIFICATION') AppRoutePushStack([home, target]);
  else AppRouteReset({ routes: [home, target] });
}

const shops = [
  {
    slug: DL_SLUG_PACKAGE,
    tab: 'VODAZOPACKAGE',
    types: [DL_SLUG_PACKAGE_CART, DL_SLUG_PACKAGE_DETAIL, DL_SLUG_PACKAGE_CHECKOUT],
  },
  {
    slug: DL_SLUG_TOPPING,
    tab: 'VODAZOTOPPING',
    types: [DL_SLUG_TOPPING_CART, DL_SLUG_TOPPING_CATEGORY, DL_SLUG_TOPPING_CHECKOUT],
  },
  {
    slug: DL_SLUG_CREDIT,
    tab: 'VODAZOCREDIT',
    types: [DL_SLUG_CREDIT_CART, DL_SLUG_CREDIT_CHECKOUT],
  },
] as const;

async function openRewardList(tab: 'BRANDLIST' | 'VOUCHERLIST', dispatch: AppDispatch) {
  const opensList = await dispatch(hasBrands(async dispatch => (await dispatch(getAllBrandList())).data));
  const above: RouteEntry[] = hasSwitch('REWARD_MERCHANT') ? [{ name: 'LISTREWARDBYCATEGORY' }] : [];
  AppRoutePushStack([
    { name: 'LOYALTYREWARDLIST' },
    ...(opensList ? [{ name: runtimeRoute('REWARDLIST'), params: { screen: tab } }] : above),
  ]);
}

/** A category's parameter is its id and its name, joined by hyphens. */
function openRewardCategory(category: string) {
  const [categoryId, ...words] = unescaped(category).split('-').filter(Boolean);
  const categoryName = words.join(' ').replace(/^./, letter => letter.toUpperCase());
  AppRouteReset({
    routes: [
      { name: 'DASHBOARD' },
      { name: 'LOYALTYREWARDLIST' },
      { name: 'LISTREWARDBYCATEGORY', params: { categoryId, categoryName } },
    ],
  });
}

async function handleRewardsSlug({ link, params, dispatch }: SlugRun) {
  if (link.includes(DL_SLUG_REWARDS_MERCHANT)) return openRewardList('BRANDLIST', dispatch);
  if (!params) return openRewardList('VOUCHERLIST', dispatch);
  const { detail, brand, category, location = '' } = params;
  if (detail) {
    const reward = { slug: detail, isDeeplinkLBO: Boolean(location), lboLocation: location };
    return AppRoutePushStack([{ name: 'DETAILLOYALTYREWARD', params: reward }]);
  }
  if (brand) {
    await dispatch(underCover(getBrandDetail({ params: { slug: brand } })));
    return AppRoutePushStack([{ name: 'DETAILBRAND', params: { slug: brand } }]);
  }
  if (category) openRewardCategory(category);
}

function handleProductsSlug({ params, option }: SlugRun) {
  if (!hasSwitch('NONTELCO_PURCHASE')) return;
  const product = wantedProduct(params, [DL_SLUG_PRODUCTS_CART, DL_SLUG_PRODUCTS_DETAIL, DL_SLUG_PRODUCTS_CHECKOUT]);
  // An open shop would follow its former link again.
  const goods = { slugValue: '', slugType: '', planId: '', ...product };
  openAbove({ name: 'DASHBOARD', params: { screen: 'KTAINMENT' } }, { name: 'NONTELCOSHOP', params: goods }, option);
}

/** The website's links, which name a product or a reward by its slug. */
export async function handleDeeplinkSlug(run: SlugRun) {
  const { link, params, option } = run;
  const shop = shops.find(({ slug }) => link.includes(slug));
  if (shop) {
    return openAbove({ name: 'DASHBOARD' }, shopEntry(shop.tab, wantedProduct(params, shop.types)), option);
  }
  if (link.includes(DL_SLUG_REWARDS)) return handleRewardsSlug(run);
  if (link.includes(DL_SLUG_PRODUCTS)) return handleProductsSlug(run);
}
