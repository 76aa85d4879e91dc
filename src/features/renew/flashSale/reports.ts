import { Analytic } from '@/analytics/Analytic';
import type { FlashSaleBanner, FlashSaleItem } from '@/store/slices/flashsale';
import { PACKAGE } from '@/utils/constants/orders';
import { getDiffTimeFromNow } from '@/utils/dates';
import { clockUntil } from '@/features/catalogue/flashSale/countdown';

export function sendDataAnalyticOnLoadPage(sale: FlashSaleBanner, items: FlashSaleItem[]) {
  const soldOut = items.filter(({ remainingItem }) => remainingItem === 0);
  if (soldOut.length === items.length) Analytic.onLoadAllSoldOutFSVodazo();
  else if (soldOut.length > 0) Analytic.onLoadPartialSoldOutFSVodazo();

  if (getDiffTimeFromNow(sale.startFSTime) <= 0) {
    return Analytic.onLoadVodazoFS({ package_count: items.length, end_time: clockUntil(sale.endFSTime) });
  }
  const listed = (field: 'id' | 'planName', isPackage: boolean) =>
    items.flatMap(item => ((item.productType === PACKAGE) === isPackage ? item[field] : [])).join(', ');
  Analytic.onLoadPreFSvodazo({
    package_id: listed('id', true),
    package_name: listed('planName', true),
    topping_id: listed('id', false),
    topping_name: listed('planName', false),
    start_time: clockUntil(sale.startFSTime),
  });
}
