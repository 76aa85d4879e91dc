/*
 * Draws a campaign as a pressable card with two short texts on the left and a square picture on
 * the right. Colours and wording come from the banner record, the wording by language. Without a
 * banner it draws nothing.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Image, METRICS, moderateScale, sheet, Text, Theme } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import type { Language } from '@/languages/types';
import type { CampaignBanner } from '@/store/slices/campaign';

type Props = { lang?: Language; banner?: CampaignBanner | null; onPress?: () => unknown };

/**
 * memo compares props shallowly, so a parent that passes a new onPress function on each draw makes
 * the card draw again.
 */
export const BannerCampaign = memo(function BannerCampaign({ lang = 'id', banner, onPress }: Props) {
  if (!banner) return null;
  // Only null or undefined falls back to the theme colour; an empty string would be passed on as
  // it is.
  const color = banner.contentColor ?? Theme.dark;
  return (
    <Card
      name="BannerCampaign"
      color={banner.backgroundColor ?? Theme.light}
      onPress={() => onPress?.()}
      contentStyle={styles.row}
    >
      <View style={styles.words}>
        <Text bold translate={false} numberOfLines={2} color={color}>
          {banner.name[lang]}
        </Text>
        <Text caption lg translate={false} numberOfLines={2} color={color}>
          {banner.desc[lang]}
        </Text>
      </View>
      <Image source={banner.image} style={styles.picture} />
    </Card>
  );
});

const HEIGHT = moderateScale(96);

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: METRICS.gutter.s },
  words: { flex: 1, gap: METRICS.gutter.xxxs },
  picture: { width: HEIGHT, height: HEIGHT },
});
