import { View } from 'react-native';
import { Analytic } from '@/analytics/Analytic';
import { METRICS, sheet } from '@/components';
import { useHasSaleOpened } from '@/features/catalogue/flashSale/countdown';
import { CardCampaignFlashSale } from '@/features/catalogue/views/CardCampaignFlashSale';
import { AppRouteNavigate } from '@/navigation/reference';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { useShop } from '../VodazoContext';

const hasNothingLeft = ({ flashsale: { packageDataFS, toppingDataFS } }: RootState) =>
  [...Object.values(packageDataFS), ...Object.values(toppingDataFS)].every(item => !item.remainingItem);

export function ToppingSale() {
  const { isEdit } = useShop();
  const sale = useAppSelector(state => state.flashsale.banner.at(0));
  const isOffered = useAppSelector(state => Boolean(state.setting.globalConfigs?.flashsaleEntryPoints?.selectTopping));
  const isSoldOut = useAppSelector(hasNothingLeft);
  const hasOpened = useHasSaleOpened(sale);
  if (!sale || !isOffered) return null;

  const open = () => {
    const card = { card_title: sale.bannerSmall.package.titleActive, card_id: sale.campaignId };
    if (hasOpened) Analytic.onClickCardToppingFS({ ...card, end_time: sale.endFSTime });
    else Analytic.onClickCardToppingPreFSVodazo({ ...card, start_time: sale.startFSTime });
    AppRouteNavigate('VODAZOFLASHSALE', { isEdit });
  };

  return (
    <View style={styles.card}>
      <CardCampaignFlashSale isTopping dataFlashSale={sale} isSoldOut={isSoldOut} onPress={open} />
    </View>
  );
}

const styles = sheet({
  card: { marginTop: METRICS.gutter.s, marginHorizontal: METRICS.gutter.s },
});
