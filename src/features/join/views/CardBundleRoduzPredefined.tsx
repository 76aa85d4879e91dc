import { memo } from 'react';
import { View } from 'react-native';
import { FONTS, Image, moderateScale, sheet } from '@/components';
import { quotaText, validityText } from '@/features/catalogue/displayTexts';
import { Card } from '@/features/catalogue/views/parts/Card';
import { layout } from '@/features/catalogue/views/parts/layout';
import { PillMark } from '@/features/catalogue/views/parts/marks';
import { Price } from '@/features/catalogue/views/parts/Price';
import { QuotaLine } from '@/features/catalogue/views/parts/QuotaLine';
import { Blurb, Title } from '@/features/catalogue/views/parts/words';
import type { Language } from '@/languages/types';
import type { BundleItem } from '@/store/catalogueRecords';
import { removeTagsHTML } from '@/utils/html';

type Props = { data?: BundleItem | null; activeLanguage?: Language; onPress?: (item: BundleItem) => unknown };

export const CardBundleRoduzPredefined = memo(function CardPackageRoduzPredefined(props: Props) {
  const { data, activeLanguage = 'id', onPress } = props;
  if (!data) return null;

  return (
    <Card
      name={`RoduzPackageBtn${data.id}`}
      onPress={() => onPress?.(data)}
      contentStyle={[layout.row, styles.content]}
    >
      <View style={styles.picture}>
        {!!data.img && <Image source={{ uri: data.img }} imgWidth={moderateScale(80)} />}
      </View>
      <View style={layout.besidePicture}>
        <Title>{data.title}</Title>
        <QuotaLine
          quota={quotaText(data)}
          validity={validityText(data, activeLanguage)}
          size={moderateScale(32)}
          validitySize={FONTS.size.L}
        />
        <Blurb>{data.adDesc || removeTagsHTML(data.desc)}</Blurb>
        <View style={layout.footer}>
          <Price value={data.price} />
          <PillMark title="roduz.choosePackages.button.buy" style={styles.buy} />
        </View>
      </View>
    </Card>
  );
});

const styles = sheet({
  content: { minHeight: 155 },
  picture: { alignItems: 'center', justifyContent: 'center', width: moderateScale(90) },
  buy: { height: moderateScale(35) },
});
