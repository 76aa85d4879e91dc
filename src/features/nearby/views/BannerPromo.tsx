import { useState } from 'react';
import { View } from 'react-native';
import { ButtonSeeAll, Color, ImageSlider, moderateScale, sheet, Text } from '@/components';

type Promo = { fullImage?: string | null; campaignImage?: string | null };

type Props<Item> = {
  typePromo?: 'BTL' | 'LBO';
  data?: readonly Item[];
  onPress?: (item: Item) => unknown;
  onPressAll?: () => unknown;
};

export function BannerPromo<Item extends Promo>({ typePromo = 'BTL', data, onPress, onPressAll }: Props<Item>) {
  const hasSeveral = (data?.length ?? 0) > 1;
  const [width, setWidth] = useState(0);
  const aspectRatio = typePromo === 'BTL' ? CARD_RATIO : OFFER_RATIO;
  return (
    <View style={styles.frame}>
      {typePromo === 'BTL' && (
        <View style={styles.header}>
          <Text bold role="heading" text="btl.forYou" />
          {hasSeveral && <ButtonSeeAll onPress={() => onPressAll?.()} />}
        </View>
      )}
      <View
        style={[styles.corners, { aspectRatio }]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {width > 0 && (
          <ImageSlider
            data={data}
            isLBO={typePromo === 'LBO'}
            timer={7000}
            width={width}
            isShowPagination={hasSeveral}
            caroselImageStyle={{ width, height: width / aspectRatio }}
            selectedIndicatorStyle={styles.shownDot}
            onPress={item => onPress?.(item)}
          />
        )}
      </View>
    </View>
  );
}

const INSET = moderateScale(12);
// The pictures' own, since a taller frame would cut off their lettering.
const CARD_RATIO = 2.725;
const OFFER_RATIO = 109 / 49;

const styles = sheet({
  frame: { gap: INSET, margin: INSET },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  corners: { overflow: 'hidden', borderRadius: moderateScale(10), backgroundColor: Color.grey25 },
  shownDot: { backgroundColor: Color.white },
});
