/*
 * Paints the coloured layer and picture at the top of the dashboard, positioned absolutely so that
 * it takes no room in the layout. An empty colour or picture falls back to the default just as a
 * missing one does.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Image, moderateScale, sheet, Theme, width, type PictureKey } from '@/components';

type Props = { dashboardBanner?: { bgImgDashboard?: PictureKey; backgroundColor?: string } | null };

export const BannerDashboard = memo(function BannerDashboard({ dashboardBanner }: Props) {
  return (
    <View style={[styles.layer, { backgroundColor: dashboardBanner?.backgroundColor || Theme.primary() }]}>
      <Image source={dashboardBanner?.bgImgDashboard || 'img-banner-base'} resizeMode="stretch" imgWidth={width} />
    </View>
  );
});

const styles = sheet({
  layer: { position: 'absolute', top: 0, width: '100%', height: moderateScale(300), overflow: 'hidden' },
});
