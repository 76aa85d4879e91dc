import { useState } from 'react';
import { useLoad, useOneAtATime } from '@/components';
import type { ScreenProps } from '@/navigation/routes';
import { useLanguage } from '@/store/hooks';
import type { RewardBrandDetail } from '@/store/rewardRecords';
import type { Thunk } from '@/store/types';
import { getBrandDetail, getRelatedBrand } from '../actions';
import { DetailBrandView } from '../rewards/DetailBrandView';
import { rewardLinks } from '../rewards/routes';
import { brandPath, shareRewards } from '../rewards/sharing';

declare module '@/navigation/routes' {
  interface RouteParams {
    DETAILBRAND: { slug: string };
  }
}

export function DetailBrand({ navigation, route: { params } }: ScreenProps<'DETAILBRAND'>) {
  const language = useLanguage();
  const oneAtATime = useOneAtATime();
  const slug = params?.slug ?? '';
  const [settledSlug, setSettledSlug] = useState<string>();

  // The related brands are asked for second, however the brand's own request ends.
  const related = useLoad(getRelatedBrand({ params: { slug } }), { key: slug, enabled: settledSlug === slug });
  const loadBrand: Thunk<RewardBrandDetail> = dispatch =>
    dispatch(getBrandDetail({ params: { slug } }))
      .then(({ data }) => data)
      .finally(() => dispatch(async () => (settledSlug === slug ? related.refresh() : setSettledSlug(slug))));
  // Another load would refresh the related brands, as a pull does.
  const detail = useLoad(loadBrand, { key: slug, renews: false });

  return (
    <DetailBrandView
      language={language}
      load={detail}
      detail={detail.data}
      related={related.data?.data ?? []}
      loading={detail.isLoading || detail.isRefreshing}
      loadingBrand={related.isLoading || related.isRefreshing}
      onBack={() => navigation.goBack()}
      onRefresh={detail.refresh}
      onShare={() => oneAtATime(() => shareRewards(brandPath(slug)))}
      {...rewardLinks(navigation)}
    />
  );
}
