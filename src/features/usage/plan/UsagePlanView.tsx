import type { ReactNode } from 'react';
import { View } from 'react-native';
import { FloatingChat, METRICS, ScrollView, sheet, useInsets, useSettled, ViewSection } from '@/components';
import { BannerCampaignFlashSale } from '@/features/catalogue/views/BannerCampaignFlashSale';
import { CardGiftDashboard } from '@/features/catalogue/views/CardGiftDashboard';
import { useDashboardBarHeight } from '@/features/hosts/barHeight';
import { useDashboard } from '@/features/hosts/dashboard';
import { TabGround } from '@/features/hosts/TabGround';
import type { BundleItem } from '@/store/catalogueRecords';
import type { LoyaltyProfile } from '@/store/slices/loyalty';
import type { QuotaKind } from '@/store/slices/planRemaining';
import { DASHBOARD_TAB_USAGEPLAN } from '@/utils/constants/content';
import { SECTION_PACKAGE_RECOMMENDATION } from '@/utils/constants/orders';
import { ListTotalUsagePlan } from '../views/ListTotalUsagePlan';
import { CardCheckHistory } from './CardCheckHistory';
import { CardTopup } from './CardTopup';
import { Recommendations, sectionHeader, type RecommendedPackages } from './Recommendations';
import type { GiftType } from './steps';
import type { PlanValues } from './usePlanValues';

export type TourButton = 'next' | 'prev' | 'finish' | 'close';

type Props = PlanValues & {
  isGuestMode?: boolean;
  scrollEnabled?: boolean;
  refreshing?: boolean;
  loyaltyProfile?: LoyaltyProfile | null;
  recommendations: RecommendedPackages;
  lastTransactions?: ReactNode;
  onRefresh: () => unknown;
  navigateToDetailUsagePlan: (kind?: QuotaKind) => unknown;
  navigateToTransactionList: () => unknown;
  navigateToGifting: (type: GiftType) => unknown;
  navigateToRenewalSubscription: () => unknown;
  navigateToPhysicalVoucher: () => unknown;
  onPressPackageRecommendation: (item: BundleItem, isDetail: boolean) => unknown;
  onPressToggleLiveChat?: () => unknown;
  onPressTourButton?: (button: TourButton) => unknown;
};

export function UsagePlanView(props: Props) {
  const { isGuestMode = false, scrollEnabled = true, refreshing = false, totalQuota, onPressTourButton } = props;
  const { quota, bannerFlashSale, isSoldOut, loadingGetFlashSale, navigateToTopupPage, navigationToPackageFlashsale } =
    useDashboard();
  const barHeight = useDashboardBarHeight();
  const { bottom: clearance } = useInsets();

  const sale = props.isShowFlashsale && !isSoldOut ? bannerFlashSale.at(0) : undefined;
  const shelves = props.page?.sections?.filter(
    section => section.sectionPrefix === SECTION_PACKAGE_RECOMMENDATION && section.isShowSection,
  );
  const isSettled = useSettled(!props.page || shelves !== undefined);

  return (
    <View style={[styles.fill, { marginTop: barHeight }]}>
      <ScrollView
        testID="UsagePlan"
        scrollEnabled={scrollEnabled}
        refreshing={refreshing}
        onRefresh={props.onRefresh}
        contentContainerStyle={[styles.content, { paddingBottom: clearance + m }]}
      >
        <TabGround top={104} />
        <View style={styles.cards}>
          <CardTopup
            quota={quota}
            credits={props.credits}
            isGuestMode={isGuestMode}
            isAutorenewalEntrypointEnabled={props.isAutorenewalEntrypointEnabled}
            isPhysicalVoucherEntrypointEnabled={props.isPhysicalVoucherEntrypointEnabled}
            onPress={navigateToTopupPage}
            onPressRenewalSubscription={props.navigateToRenewalSubscription}
            onPressPhysicalVoucher={props.navigateToPhysicalVoucher}
            onPressNextCoachmark={() => onPressTourButton?.('next')}
            onPressCloseCoachmark={() => onPressTourButton?.('close')}
          />
          {sale && (
            <BannerCampaignFlashSale
              data={sale}
              loadingGetFlashSale={loadingGetFlashSale}
              onPressCarding={() => navigationToPackageFlashsale(DASHBOARD_TAB_USAGEPLAN)}
            />
          )}
          <ListTotalUsagePlan
            load={quota}
            totalQuota={totalQuota}
            isGuestMode={isGuestMode}
            onPress={props.navigateToDetailUsagePlan}
            onPressPrevCoachmark={() => onPressTourButton?.('prev')}
            onPressStopCoachmark={() => onPressTourButton?.('finish')}
            onPressCloseCoachmark={() => onPressTourButton?.('close')}
          />
        </View>
        {isSettled && (
          <>
            {shelves?.map((section, index) => (
              <Recommendations
                key={index}
                section={section}
                language={props.language}
                packages={props.recommendations}
                loyalty={props.loyaltyProfile}
                loyaltyTieringStatus={props.loyaltyTieringStatus}
                onPressSeeAll={() => navigateToTopupPage()}
                onPress={props.onPressPackageRecommendation}
              />
            ))}
            {props.isGiftingShown ? (
              <>
                <ViewSection translateTitle title="gift.text.section" style={sectionHeader} />
                <View style={styles.cards}>
                  <CardGiftDashboard onPressGiftingCard={props.navigateToGifting} />
                </View>
              </>
            ) : (
              <View style={[styles.cards, styles.apart]}>
                <CardCheckHistory onPress={props.navigateToTransactionList} />
              </View>
            )}
            {props.lastTransactions}
          </>
        )}
      </ScrollView>
      {!isGuestMode && (
        <View style={[styles.chatSpot, { bottom: clearance }]}>
          <FloatingChat
            name="ChatCsId"
            icon="kv-help-chat"
            imageStyle={styles.chat}
            onPress={props.onPressToggleLiveChat}
          />
        </View>
      )}
    </View>
  );
}

const { xs, s, m } = METRICS.gutter;
// Fits between the window's edge and what the cards hold.
const CHAT_SIZE = 2 * s;

const styles = sheet({
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingTop: xs },
  cards: { gap: s, marginHorizontal: s },
  apart: { marginTop: m },
  // Android takes no touches outside a parent's bounds.
  chatSpot: { position: 'absolute', right: -s, width: CHAT_SIZE + m, height: CHAT_SIZE + m, pointerEvents: 'box-none' },
  chat: { width: CHAT_SIZE, height: CHAT_SIZE },
});
