import { View } from 'react-native';
import { Color, Image, METRICS, moderateScale, sheet, width } from '@/components';
import { Card } from '../parts/Card';
import { layout } from '../parts/layout';
import { PillMark, SelectMark } from '../parts/marks';
import { Blurb, Title } from '../parts/words';
import type { FormProps } from './forms';

export function BYOBundle({ data, quota, validity, vOdazo, isSelected, onPress }: FormProps) {
  return (
    <Card
      name={vOdazo ? 'VodazoBYOP' : 'RoduzBYOP'}
      onPress={onPress}
      isSelected={vOdazo ? isSelected : undefined}
      contentStyle={[layout.row, styles.content]}
    >
      <Image source={{ uri: data.img }} resizeMode="contain" style={styles.picture} />
      <View style={styles.words}>
        <Title lines={2}>{data.title}</Title>
        {isSelected && <Blurb color={Color.black}>{`${quota} | ${validity}`}</Blurb>}
        <Blurb lines={0}>{data.desc}</Blurb>
        {!vOdazo && <PillMark title="button.letsCreatePackage" style={styles.build} />}
      </View>
      {vOdazo && <SelectMark isSelected={isSelected} style={styles.mark} />}
    </Card>
  );
}

const gap = moderateScale(12);

const styles = sheet({
  content: { alignItems: 'center', gap, paddingHorizontal: gap },
  picture: { width: moderateScale(68), height: moderateScale(116) },
  words: { flex: 1, gap: METRICS.gutter.xxxs, paddingVertical: gap },
  build: { alignSelf: 'flex-end', minWidth: (width - 56) / 2, marginTop: METRICS.gutter.xxxs },
  mark: { alignSelf: 'flex-end', marginBottom: gap },
});
