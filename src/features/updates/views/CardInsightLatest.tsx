import { memo } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Color, Icon, Image, METRICS, moderateScale, Number as Amount, sheet, Skeleton, Text } from '@/components';
import { quotaText } from '@/features/catalogue/displayTexts';
import { daysText } from '@/features/orders/ownSize';
import { Card } from '@/features/catalogue/views/parts/Card';
import type { BundleItem, BundleMap } from '@/store/catalogueRecords';
import { useLanguage } from '@/store/hooks';
import type { InsightLatestItem } from '@/store/slices/dashboard';
import { ILP_NONE, ILP_PACKAGE_PROMO } from '@/utils/constants/content';

type Props = {
  item?: InsightLatestItem | null;
  packagePromo?: BundleMap | null;
  isLast?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: (item: InsightLatestItem) => unknown;
};

function Badge({ icon, category }: { icon?: string; category?: string }) {
  if (!icon && !category) return null;
  return (
    <View style={styles.badge}>
      {!!icon && <Image contentIcon source={{ uri: icon }} imgHeight={moderateScale(15)} />}
      <Text caption sm bold translate={false} numberOfLines={1}>
        {category}
      </Text>
    </View>
  );
}

function Offer({ offer }: { offer: BundleItem }) {
  const language = useLanguage();
  return (
    <>
      <Text bold translate={false} color={Color.white}>
        {offer.title}
      </Text>
      <Text h2 translate={false} color={Color.white}>
        {quotaText(offer)}
        <Text caption lg translate={false} color={Color.white}>
          {` | ${daysText(offer.validity, language)}`}
        </Text>
      </Text>
      <Amount currency bold value={offer.price} textProps={{ color: Color.white }} />
    </>
  );
}

export const CardInsightLatest = memo(function CardInsightLatest(props: Props) {
  const { item, packagePromo, isLast, containerStyle, onPress } = props;
  const frame = [!isLast && styles.gap, containerStyle];
  if (!item) {
    return (
      <Card style={frame} contentStyle={styles.row}>
        <Skeleton width={WAITING_HEIGHT} height={WAITING_HEIGHT} radius={0} />
        <View style={[styles.words, styles.bars]}>
          <Skeleton width={100} height={16} />
          <Skeleton width="100%" height={16} />
          <Skeleton width="100%" height={16} />
        </View>
      </Card>
    );
  }

  const offer = item.type === ILP_PACKAGE_PROMO ? packagePromo?.[item.planId ?? ''] : undefined;
  return (
    <Card
      name={`InsightCard-${item.id}`}
      color={item.backgroundColor || Color.skyBlue125}
      onPress={() => onPress?.(item)}
      style={frame}
    >
      {item.isFullImageView ? (
        <>
          <Image source={{ uri: item.fullImage ?? '' }} style={styles.fullPicture} />
          <Badge category={item.category} />
        </>
      ) : (
        <View style={styles.row}>
          <View style={styles.pictureColumn}>
            {!!item.image && <Image source={{ uri: item.image }} imgWidth={PICTURE_WIDTH} />}
            <Badge icon={item.icon} category={item.category} />
          </View>
          <View style={styles.words}>
            {offer ? (
              <Offer offer={offer} />
            ) : (
              <Text bold translate={false} color={Color.white} style={styles.title}>
                {item.title}
              </Text>
            )}
          </View>
          {item.type !== ILP_NONE && (
            <Icon name="kv-arrow-right" size={moderateScale(24)} color={Color.white} style={styles.arrow} />
          )}
        </View>
      )}
    </Card>
  );
});

const { xxxs, xs } = METRICS.gutter;
const GAP = moderateScale(12);
const PICTURE_WIDTH = moderateScale(120);
const WAITING_HEIGHT = moderateScale(125);

const styles = sheet({
  gap: { marginBottom: GAP },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: moderateScale(72) },
  fullPicture: { width: '100%', aspectRatio: 2.725 },
  pictureColumn: { alignSelf: 'stretch', justifyContent: 'flex-end', minWidth: moderateScale(100) },
  words: { flex: 1, gap: moderateScale(2), paddingVertical: GAP, paddingLeft: GAP, paddingRight: xxxs },
  bars: { gap: GAP, paddingRight: GAP },
  title: { lineHeight: moderateScale(20) },
  arrow: { marginRight: xxxs },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    maxWidth: '100%',
    height: moderateScale(22),
    flexDirection: 'row',
    alignItems: 'center',
    gap: xxxs,
    paddingHorizontal: xs,
    borderBottomRightRadius: moderateScale(10),
    backgroundColor: Color.white,
  },
});
