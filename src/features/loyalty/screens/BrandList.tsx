import { useClosing } from '@/components';
import { AppRouteNavigate } from '@/navigation/reference';
import { useAppDispatch } from '@/store/hooks';
import { clearAllBrandList } from '@/store/slices/loyalty';
import { useRewardList } from '../rewards/context';
import { BrandGrid, useGridPages } from '../rewards/grids';
import { brandPage } from '../rewards/pages';

export function BrandList() {
  const dispatch = useAppDispatch();
  const { bottomLayout } = useRewardList();
  const paging = useGridPages(brandPage);
  useClosing(() => dispatch(clearAllBrandList()));

  return (
    <BrandGrid
      rows={paging.rows}
      paging={paging}
      bottomRoom={bottomLayout / 2}
      onPress={({ slug }) => AppRouteNavigate('DETAILBRAND', { slug })}
    />
  );
}
