import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, Text } from '@/components';
import { VectorAnimation } from '@/libraries';
import { RECOMMENDATION_PACKAGE } from '@/utils/constants/orders';
import { removeTagsHTML } from '@/utils/html';
import { mappingSelectedTier } from '../../detail/productValues';
import { Card } from '../parts/Card';
import { afterPromo, layout } from '../parts/layout';
import { PillMark, SelectMark } from '../parts/marks';
import { Price } from '../parts/Price';
import { QuotaLine } from '../parts/QuotaLine';
import { CornerFlag, CornerTags } from '../parts/ribbons';
import { TierPill } from '../parts/TierPill';
import { Blurb, BLURB_LINE, Title } from '../parts/words';
import { nameOf, type FormProps } from './forms';
import { TierRow } from './TierRow';

function CornerArt({ uri }: { uri: string }) {
  if (uri.includes('.json')) return <VectorAnimation uri={uri} style={styles.corner} />;
  return <Image source={{ uri }} resizeMode="contain" style={styles.corner} />;
}

export function Promo({ isRecommended, ...props }: FormProps & { isRecommended?: boolean }) {
  const { data, quota, validity, vOdazo, isSelected, isLast, isLarge, loyalty, loyaltyTieringStatus } = props;
  const campaign = data.isBTL ? data : undefined;
  const ink = campaign?.descColor || undefined;
  const art = campaign?.imgCornerRight;
  const gap = afterPromo(isLast);
  const isShowTier = data.isTiering !== false;
  const tier = mappingSelectedTier({ type: RECOMMENDATION_PACKAGE, loyalty, loyaltyTieringStatus, isShowTier });
  const price = <Price value={data.price} former={data.fakePrice} color={ink} formerColor={ink} />;

  return (
    <Card
      name={nameOf(data, 'VodazoPromoPackageBtn')}
      onPress={props.onPress}
      isSelected={vOdazo && !isRecommended ? isSelected : undefined}
      isPatterned={!campaign}
      color={campaign?.backgroundColor || undefined}
      radius={METRICS.gutter.xs}
      style={[
        isLarge ? { marginBottom: gap } : [layout.promo, { marginRight: gap }],
        isRecommended ? styles.low : !isLarge && styles.inset,
      ]}
      contentStyle={layout.promoContent}
    >
      {!!art && <CornerArt uri={art} />}
      {isRecommended ? <CornerTags tags={data.packageTags} /> : <CornerFlag ribbon={data.ribbon} />}
      <View style={!!art && styles.besideArt}>
        <Title color={ink}>{data.title}</Title>
      </View>
      <QuotaLine
        quota={quota}
        validity={validity}
        color={campaign?.quotaColor || undefined}
        badge={isRecommended && <TierPill tier={tier} />}
      />
      {isRecommended ? (
        <View style={layout.footer}>
          <View style={styles.terms}>
            {price}
            <Text caption lg underline color={Color.skyBlue125} text="button.seeDetail" />
          </View>
          <PillMark title="button.buy" />
        </View>
      ) : (
        <>
          <TierRow {...props} keepsPlace />
          <View style={styles.blurb}>
            <Blurb color={ink}>{removeTagsHTML(data.desc)}</Blurb>
          </View>
          <View style={layout.footer}>
            {price}
            {vOdazo ? <SelectMark isSelected={isSelected} /> : <PillMark title="button.choose" />}
          </View>
        </>
      )}
    </Card>
  );
}

const styles = sheet({
  inset: { marginLeft: moderateScale(5) },
  low: { minHeight: moderateScale(150) },
  corner: { position: 'absolute', top: 0, right: 0, width: moderateScale(72), height: moderateScale(72) },
  besideArt: { marginRight: moderateScale(56) },
  blurb: { minHeight: 2 * BLURB_LINE },
  terms: { flex: 1, gap: moderateScale(2) },
});
