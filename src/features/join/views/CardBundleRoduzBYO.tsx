import { memo } from 'react';
import { View } from 'react-native';
import { Image, METRICS, moderateScale, sheet, Text, width } from '@/components';
import { Card } from '@/features/catalogue/views/parts/Card';
import { layout } from '@/features/catalogue/views/parts/layout';
import { PillMark } from '@/features/catalogue/views/parts/marks';
import { Blurb } from '@/features/catalogue/views/parts/words';
import type { BundleItem } from '@/store/catalogueRecords';

type Props = { data?: Partial<BundleItem>; onPress?: () => unknown };

export const CardBundleRoduzBYO = memo(function CardPackageRoduzBYO({ data, onPress }: Props) {
  return (
    <Card name="ByopId" onPress={() => onPress?.()} style={styles.card} contentStyle={layout.row}>
      <View style={styles.third}>
        <Image source={{ uri: data?.img }} resizeMode="contain" style={styles.picture} />
      </View>
      <View style={[layout.besidePicture, styles.words]}>
        <Text translate={false} lg bold>
          {data?.title}
        </Text>
        <Blurb lines={0}>{data?.desc}</Blurb>
        <PillMark title="button.letsCreatePackage" style={styles.build} />
      </View>
    </Card>
  );
});

const styles = sheet({
  card: { marginHorizontal: METRICS.gutter.m },
  third: { alignItems: 'center', justifyContent: 'center', width: '33%' },
  picture: { width: moderateScale(107), maxWidth: '92%', height: moderateScale(144) },
  words: { justifyContent: 'center', gap: METRICS.gutter.xxxs },
  build: { alignSelf: 'flex-start', minWidth: width / 2 - 56, marginTop: METRICS.gutter.xxs },
});
