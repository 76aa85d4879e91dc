import { View } from 'react-native';
import { ButtonSeeAll, Color, ImageSlider, METRICS, moderateScale, sheet, Text } from '@/components';

type Promo = { fullImage?: string | null; campaignImage?: string | null };

type Props<Item> = {
  typePromo?: 'BTL' | 'LBO';
  data?: readonly Item[];
  onPress?: (item: Item) => unknown;
  onPressAll?: () => unknown;
};

export function BannerPromo<Item extends Promo>({ typePromo = 'BTL', data, onPress, onPressAll }: Props<Item>) {
  const hasSeveral = (data?.length ?? 0) > 1;
  return (
    <View style={styles.frame}>
      {typePromo === 'BTL' && (
        <View style={styles.header}>
          <Text bold role="heading" text="btl.forYou" />
          {hasSeveral && <ButtonSeeAll onPress={() => onPressAll?.()} />}
        </View>
      )}
      <View style={styles.corners}>
        <ImageSlider
          data={data}
          isLBO={typePromo === 'LBO'}
          timer={7000}
          isShowPagination={hasSeveral}
          caroselImageStyle={styles.picture}
          selectedIndicatorStyle={styles.shownDot}
          onPress={item => onPress?.(item)}
        />
      </View>
    </View>
  );
}

const styles = sheet({
  frame: { gap: moderateScale(12), marginHorizontal: METRICS.gutter.m, marginVertical: moderateScale(12) },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  corners: { overflow: 'hidden', borderRadius: moderateScale(10) },
  shownDot: { backgroundColor: Color.white },
  picture: { width: METRICS.screen.width - 2 * METRICS.gutter.m, height: moderateScale(147) },
});
