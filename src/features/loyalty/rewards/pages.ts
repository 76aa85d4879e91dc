import type { RewardBrand, RewardItem } from '@/store/rewardRecords';
import { removeListRewardByCategory } from '@/store/slices/loyalty';
import type { Thunk } from '@/store/types';
import { getAllBrandList, getAllVoucherList, getListRewardByCategory } from '../actions';

// The store gathers the rows, but two open lists share it there. So each step hands its own page back.
export type GridPage<Row> = { rows: Row[]; isLast: boolean };

const PER_PAGE = 10;
const BRANDS_PER_PAGE = 9;

export const categoryPage =
  (id: string | number, page: number): Thunk<GridPage<RewardItem>> =>
  async (dispatch, getState) => {
    if (page === 1) dispatch(removeListRewardByCategory());
    const held = getState().loyalty.rewardByCategory.length;
    await dispatch(getListRewardByCategory({ params: { id, page, per_page: PER_PAGE } }));
    const { rewardByCategory, lastPage } = getState().loyalty;
    return { rows: rewardByCategory.slice(held), isLast: page >= lastPage };
  };

export const voucherPage =
  (page: number): Thunk<GridPage<RewardItem>> =>
  async (dispatch, getState) => {
    const held = page > 1 ? getState().loyalty.allVoucherList.data?.length : 0;
    const list = await dispatch(getAllVoucherList({ params: { page, per_page: PER_PAGE } }));
    if (!list) throw new Error('The page was refused');
    return { rows: list.data.slice(held), isLast: page >= list.lastPage };
  };

/** The first request fills the screen with two pages at once. */
export const brandPage =
  (round: number): Thunk<GridPage<RewardBrand>> =>
  async (dispatch, getState) => {
    const params =
      round === 1 ? { page: 1, per_page: 2 * BRANDS_PER_PAGE } : { page: round + 1, per_page: BRANDS_PER_PAGE };
    const held = round > 1 ? getState().loyalty.allBrandList.data?.length : 0;
    const list = await dispatch(getAllBrandList({ params }));
    return { rows: list.data.slice(held), isLast: params.page >= list.lastPage };
  };
