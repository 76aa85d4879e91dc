/*
 * Draws promotions as a column of coloured cards, each with a picture, texts and an arrow.
 * PromoList skips empty entries and gives each remaining one to PromoCard, which picks its layout
 * by type. The cards have no press handler.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Color, Icon, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import { daysText } from '@/features/orders/ownSize';
import { useLanguage } from '@/store/hooks';

/**
 * The optional fields depend on the type: quota, validity and price are read for 'telco', desc for
 * the others.
 */
type PromoItem = Record<'title' | 'expired' | 'image' | 'backgroundColor', string> &
  Partial<Record<'type' | 'quota' | 'desc', string> & Record<'validity' | 'price', string | number>>;

function PromoCard({ promo }: { promo: PromoItem }) {
  // A telco promo shows quota, validity and price, so a price of 5000 reads 'Rp 5000' without
  // digit grouping. Other types show desc and no price.
  const isTelco = promo.type === 'telco';
  const language = useLanguage();
  return (
    <View style={[styles.card, { backgroundColor: promo.backgroundColor }]}>
      <Image source={{ uri: promo.image }} imgHeight={moderateScale(160)} />
      <View style={styles.words}>
        <View>
          <Text bold translate={false} color={Color.white}>
            {promo.title}
          </Text>
          {isTelco ? (
            <View style={styles.quota}>
              <Text lg bold translate={false} color={Color.white}>
                {promo.quota}
              </Text>
              <Text lg translate={false} color={Color.white}>
                {` | ${daysText(Number(promo.validity), language)}`}
              </Text>
            </View>
          ) : (
            <Text translate={false} color={Color.white}>
              {promo.desc}
            </Text>
          )}
        </View>
        <View>
          {isTelco && (
            <Text bold translate={false} color={Color.white}>
              {`Rp ${promo.price}`}
            </Text>
          )}
          <Text caption lg color={Color.white} text="promoForYou.text.expired" params={{ date: promo.expired }} />
        </View>
      </View>
      <Icon name="kv-arrow-right" color={Color.white} />
    </View>
  );
}

/**
 * A null entry draws nothing but still counts in the numbering, so in [a, null, b] the last card
 * has key 2.
 */
export const PromoList = memo(function PromoList({ data = [] }: { data?: readonly (PromoItem | null)[] }) {
  return <View>{data.map((promo, place) => promo && <PromoCard key={place} promo={promo} />)}</View>;
});

const { xxxs, s } = METRICS.gutter;

/**
 * Clipping the overflow makes the picture follow the card's rounded corners. The words stretch to
 * the card's full height, which lets space-between put the title at the top and the expiry at the
 * bottom.
 */
const styles = sheet({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: xxxs,
    paddingRight: s,
    overflow: 'hidden',
    borderRadius: moderateScale(15),
  },
  words: { flex: 1, alignSelf: 'stretch', justifyContent: 'space-between', padding: s },
  quota: { flexDirection: 'row', flexWrap: 'wrap' },
});
