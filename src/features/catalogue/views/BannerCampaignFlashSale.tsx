/*
 * Shows the large flash sale banner under its sale strip and swaps the picture once the sale has
 * opened. While loading it shows a placeholder, and without a sale it shows nothing.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image, sheet, Skeleton } from '@/components';
import type { FlashSaleBanner } from '@/store/slices/flashsale';
import { useHasSaleOpened } from '../flashSale/countdown';
import { Card, CARD_RADIUS } from './parts/Card';
import { SaleStrip, STRIP_HEIGHT } from './parts/SaleStrip';

type Props = { data?: FlashSaleBanner; loadingGetFlashSale?: boolean; onPressCarding?: () => unknown };

export const BannerCampaignFlashSale = memo(function BannerCampaignFlashSale(props: Props) {
  const { data: sale, loadingGetFlashSale, onPressCarding } = props;
  // Stays above the early returns because React needs the same hooks on each render, so it must
  // accept a missing sale.
  const hasOpened = useHasSaleOpened(sale);

  if (loadingGetFlashSale) {
    // The empty picture gives the box its height and the padding stands in for the strip; the
    // skeleton then covers both.
    return (
      <View style={styles.waiting}>
        <View style={styles.picture} />
        <Skeleton width="100%" height="100%" radius={CARD_RADIUS} style={StyleSheet.absoluteFill} />
      </View>
    );
  }
  if (!sale) return null;

  const { imgActive, imgPreActive } = sale.bannerLarge;
  return (
    <Card name="BannerFlash_id" onPress={() => onPressCarding?.()}>
      <SaleStrip isRed sale={sale} hasOpened={hasOpened} />
      <Image source={{ uri: hasOpened ? imgActive : imgPreActive }} style={styles.picture} />
    </Card>
  );
});

const styles = sheet({
  waiting: { paddingTop: STRIP_HEIGHT },
  picture: { width: '100%', aspectRatio: 682 / 307 },
});
