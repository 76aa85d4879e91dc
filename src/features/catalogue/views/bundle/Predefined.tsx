import { View } from 'react-native';
import { FONTS, Image, moderateScale, Ribbon, sheet } from '@/components';
import type { Language } from '@/languages/types';
import type { PackageTag } from '@/store/catalogueRecords';
import { removeTagsHTML } from '@/utils/html';
import { Card } from '../parts/Card';
import { afterPredefined, layout } from '../parts/layout';
import { PillMark, SelectMark } from '../parts/marks';
import { Price } from '../parts/Price';
import { QuotaLine } from '../parts/QuotaLine';
import { ribbonTitle } from '../parts/ribbons';
import { Blurb, Title } from '../parts/words';
import { nameOf, type FormProps } from './forms';
import { TierRow } from './TierRow';

function Ribbons({ ribbon, language }: { ribbon?: PackageTag | PackageTag[]; language: Language }) {
  const shown = [ribbon ?? []].flat().filter(({ title, color }) => title && color);
  if (shown.length === 0) return null;
  return (
    <View style={styles.ribbons}>
      {shown.map((tag, place) => (
        <Ribbon key={place} isFirst={place === 0} titleRibbon={ribbonTitle(tag, language)} colorRibbon={tag.color} />
      ))}
    </View>
  );
}

export function Predefined({ language, ...props }: FormProps & { language: Language }) {
  const { data, quota, validity, vOdazo, isSelected, isLast } = props;
  return (
    <Card
      name={nameOf(data, vOdazo ? 'VodazoPackageBtn' : 'RoduzPackageBtn')}
      onPress={props.onPress}
      isSelected={vOdazo ? isSelected : undefined}
      style={{ marginBottom: afterPredefined(isLast) }}
    >
      <Ribbons ribbon={data.ribbon} language={language} />
      <View style={[layout.row, styles.content]}>
        <View style={styles.picture}>{!!data.img && <Image source={{ uri: data.img }} imgWidth={PICTURE - 16} />}</View>
        <View style={layout.besidePicture}>
          <Title>{data.title}</Title>
          <QuotaLine quota={quota} validity={validity} />
          <Blurb>{data.adDesc || removeTagsHTML(data.desc)}</Blurb>
          <TierRow {...props} />
          <View style={[layout.footer, styles.footer]}>
            <Price value={data.price} size={vOdazo ? FONTS.size.M : FONTS.size.S} />
            {vOdazo ? <SelectMark isSelected={isSelected} /> : <PillMark title="button.choose" style={styles.choose} />}
          </View>
        </View>
      </View>
    </Card>
  );
}

const PICTURE = 113;

const styles = sheet({
  ribbons: { flexDirection: 'row', marginTop: moderateScale(10), marginBottom: -moderateScale(4) },
  content: { minHeight: 156 },
  picture: { alignItems: 'center', justifyContent: 'center', width: PICTURE },
  footer: { gap: moderateScale(4) },
  choose: { flexShrink: 1, width: moderateScale(80), minWidth: 0, paddingHorizontal: 0 },
});
