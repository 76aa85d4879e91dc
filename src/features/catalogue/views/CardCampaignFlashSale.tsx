/*
 * Shows the small flash sale banner, with a picture, title and text above the sale strip. The sale
 * carries one look for toppings and one for packages, and each look has its own picture, words and
 * colour for three phases. The phase is chosen first, and the fields are then read by names built
 * from it.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet } from '@/components';
import type { FlashSaleBanner } from '@/store/slices/flashsale';
import { useHasSaleOpened } from '../flashSale/countdown';
import { Card } from './parts/Card';
import { inkOn } from './parts/inkOn';
import { SaleStrip } from './parts/SaleStrip';
import { Blurb, Title } from './parts/words';

type Props = { dataFlashSale?: FlashSaleBanner; isSoldOut?: boolean; isTopping?: boolean; onPress?: () => unknown };

export const CardCampaignFlashSale = memo(function CardCampaignFlashSale(props: Props) {
  const { dataFlashSale: sale, isSoldOut, isTopping, onPress } = props;
  const hasOpened = useHasSaleOpened(sale);
  // Must follow the hook above, which has to run on each render, with or without a sale.
  if (!sale) return null;

  const look = sale.bannerSmall[isTopping ? 'topping' : 'package'];
  // Sold out wins over opened, so a running sale without stock reads fields such as
  // `titleInactive`, not `titleActive`.
  const phase = isSoldOut ? 'Inactive' : hasOpened ? 'Active' : 'PreActive';
  const color = look[`bgColor${phase}`] || Color.red;
  // Taken from the final colour, after the fall back to red, so the words suit what is really
  // drawn. The strip's ground below follows from this ink in turn.
  const ink = inkOn(color);

  return (
    <Card name="BannerFlash_id" onPress={() => onPress?.()} color={color}>
      <View style={styles.offer}>
        <Image source={{ uri: look[`img${phase}`] }} resizeMode="contain" style={styles.picture} />
        <View style={styles.words}>
          <Title lines={2} color={ink}>
            {look[`title${phase}`]}
          </Title>
          <Blurb lines={0} color={ink}>
            {look[`desc${phase}`]}
          </Blurb>
        </View>
      </View>
      <SaleStrip
        sale={sale}
        hasOpened={hasOpened}
        isSoldOut={isSoldOut}
        style={{ backgroundColor: ink === Color.white ? Color.darkTransparent25 : Color.grey100 }}
      />
    </Card>
  );
});

const { xs } = METRICS.gutter;

const styles = sheet({
  offer: { flexDirection: 'row', alignItems: 'center', gap: xs, padding: xs },
  picture: { width: moderateScale(101), height: moderateScale(71) },
  words: { flex: 1, gap: moderateScale(2) },
});
