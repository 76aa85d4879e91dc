import { View } from 'react-native';
import { ButtonSeeAll, Color, ImageSlider, METRICS, moderateScale, sheet, Text } from '@/components';

type Promo = { fullImage?: string | null; campaignImage?: string | null };

type Props<Item> = {
  typePromo?: 'BTL' | 'LBO';
  data?: readonly Item[];
  onPress?: (item: Item) => unknown;
  onPressAll?: () => unknown;
};

/** Lies in a panel that keeps the small gutter to the screen's edges. */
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
          caroselImageStyle={typePromo === 'BTL' ? styles.cardPicture : styles.picture}
          selectedIndicatorStyle={styles.shownDot}
          onPress={item => onPress?.(item)}
        />
      </View>
    </View>
  );
}

const INSET = moderateScale(12);
const WIDTH = METRICS.screen.width - 2 * (METRICS.gutter.s + INSET);

const styles = sheet({
  frame: { gap: INSET, margin: INSET },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  corners: { overflow: 'hidden', borderRadius: moderateScale(10) },
  shownDot: { backgroundColor: Color.white },
  // An update card's picture, whose lettering a taller frame would cut off.
  cardPicture: { width: WIDTH, height: WIDTH / 2.725 },
  picture: { width: WIDTH, height: moderateScale(147) },
});
