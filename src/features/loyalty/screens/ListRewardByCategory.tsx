import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { timeAndDate } from '@/analytics/stamps';
import { Color, NavBar, sheet, useClosing } from '@/components';
import { useSwitch } from '@/features/settings/switches';
import type { ScreenProps } from '@/navigation/routes';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import type { RewardItem } from '@/store/rewardRecords';
import {
  clearAllVoucherList,
  removeListRewardByCategory,
  setSelectedReward,
  setSelectedRewardLBO,
} from '@/store/slices/loyalty';
import { BalanceBar } from '../rewards/BalanceBar';
import { RewardGrid, useGridPages } from '../rewards/grids';
import { categoryPage, voucherPage } from '../rewards/pages';
import { rewardFields } from '../rewards/reports';
import { pushFrom } from '../rewards/routes';
import { categoryPath } from '../rewards/sharing';
import { HeaderSectionLoyalty } from '../views/HeaderSectionLoyalty';

declare module '@/navigation/routes' {
  interface RouteParams {
    LISTREWARDBYCATEGORY: { categoryId?: string | number | null; categoryName?: string; categoryType?: string };
  }
}

export function ListRewardByCategory({ navigation, route: { params } }: ScreenProps<'LISTREWARDBYCATEGORY'>) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const nearby = useAppSelector(state => state.lbo.rewardsList);
  const city = useAppSelector(state => state.lbo.currentLocation.city);
  const [hasMerchants] = useState(useSwitch('REWARD_MERCHANT'));

  const categoryId = params?.categoryId;
  const categoryName = params?.categoryName ?? '';
  const isLocal = params?.categoryType === 'lbo';
  const listsAll = !categoryId && hasMerchants;
  const titleKey = isLocal ? 'lbo.section.title' : listsAll && 'loyalty.text.navbar';
  const showsCity = isLocal && !!city;

  const paging = useGridPages(page => (categoryId ? categoryPage(categoryId, page) : voucherPage(page)), {
    key: categoryId,
    enabled: !isLocal && (listsAll || !!categoryId),
  });

  const report = useEffectEvent(() => {
    if (isLocal) return;
    Analytic.onLoadRewardListByCategory({ ...timeAndDate(), ...(categoryId ? { category: categoryName } : {}) });
  });
  useEffect(() => report(), []);
  useClosing(() => {
    if (isLocal) return;
    dispatch(clearAllVoucherList());
    dispatch(removeListRewardByCategory());
  });

  function open(reward: RewardItem) {
    const { isLBO, packageId } = reward;
    dispatch(isLBO ? setSelectedRewardLBO(reward) : setSelectedReward(reward));
    Analytic.onClickRewardAtRewardCategory(rewardFields(reward, language));
    pushFrom(navigation)('DETAILLOYALTYREWARD', { isLBO, packageId: String(packageId) });
  }

  const goBack = () => navigation.goBack();
  const place = (
    <HeaderSectionLoyalty
      isLBO
      isDetected
      title="perkora.text.onlyIn"
      showAction={false}
      currentLocation={city ?? ''}
    />
  );

  return (
    <View style={styles.page}>
      {showsCity ? (
        <NavBar title="lbo.section.title" onPressLeft={goBack} />
      ) : (
        <BalanceBar
          title={titleKey || categoryName}
          translate={!!titleKey}
          sharedPath={categoryPath(categoryId, categoryName)}
          onBack={goBack}
        />
      )}
      <RewardGrid
        rows={isLocal ? (nearby ?? []) : paging.rows}
        paging={isLocal ? undefined : paging}
        loadsOnScroll={!listsAll}
        header={showsCity ? place : undefined}
        language={language}
        onPress={open}
      />
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, backgroundColor: Color.white },
});
