import { memo } from 'react';
import { View } from 'react-native';
import { Color, moderateScale, sheet, Text } from '@/components';
import { quotaText, validityText } from '@/features/catalogue/displayTexts';
import { Card } from '@/features/catalogue/views/parts/Card';
import { afterPromo, layout } from '@/features/catalogue/views/parts/layout';
import { PillMark } from '@/features/catalogue/views/parts/marks';
import { PromoPlaceholder } from '@/features/catalogue/views/parts/placeholders';
import { Price } from '@/features/catalogue/views/parts/Price';
import { QuotaLine } from '@/features/catalogue/views/parts/QuotaLine';
import { hasArrived, type Awaiting } from '@/features/catalogue/views/parts/records';
import { CornerFlag } from '@/features/catalogue/views/parts/ribbons';
import { BLURB_LINE, Title } from '@/features/catalogue/views/parts/words';
import type { Language } from '@/languages/types';
import type { BundleItem } from '@/store/catalogueRecords';

type Props = {
  data?: Awaiting<BundleItem>;
  isLast?: boolean;
  activeLanguage?: Language;
  onPress?: (item: BundleItem) => unknown;
};

export const CardBundleRoduzPromo = memo(function CardBundleRoduzPromo(props: Props) {
  const { data, isLast, activeLanguage = 'id', onPress } = props;
  const frame = [layout.joinPromo, { marginRight: afterPromo(isLast) }];
  if (!hasArrived(data)) return <PromoPlaceholder hasButton style={frame} />;

  return (
    <Card
      isPatterned
      name={`RoduzPackageBtn${data.id}`}
      onPress={() => onPress?.(data)}
      style={frame}
      contentStyle={[layout.promoContent, styles.content]}
    >
      <CornerFlag isLarge ribbon={data.ribbon} />
      <Title>{data.title}</Title>
      <QuotaLine quota={quotaText(data)} validity={validityText(data, activeLanguage)} size={moderateScale(32)} />
      <View style={styles.twoLines}>
        <Text translate={false} html caption md color={Color.grey75} style={styles.desc}>
          {data.desc}
        </Text>
      </View>
      <View style={layout.footer}>
        <Price isStacked value={data.price} former={data.fakePrice} />
        <PillMark title="roduz.choosePackages.button.buy" />
      </View>
    </Card>
  );
});

const styles = sheet({
  content: { paddingTop: moderateScale(38) },
  // Markup knows no line limit, and a link in it must not take the card's tap.
  twoLines: { height: 2 * BLURB_LINE, overflow: 'hidden', pointerEvents: 'none' },
  desc: { flexShrink: 0, lineHeight: BLURB_LINE },
});
