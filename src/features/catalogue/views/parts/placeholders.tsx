import { View, type StyleProp, type ViewStyle } from 'react-native';
import { moderateScale, sheet, Skeleton } from '@/components';
import { Card } from './Card';
import { afterPredefined, layout } from './layout';

export function PromoPlaceholder({ style, hasButton }: { style: StyleProp<ViewStyle>; hasButton?: boolean }) {
  return (
    <Card isPatterned style={style} contentStyle={[layout.promoContent, styles.bars, styles.underTop]}>
      <Skeleton width={96} height={20} />
      <Skeleton width="65%" height={20} />
      <Skeleton width="80%" height={35} />
      <Skeleton width="100%" height={12} />
      <View style={layout.footer}>
        <Skeleton width={88} height={20} />
        {hasButton ? <Skeleton width={80} height={30} radius={15} /> : <Skeleton circle width={32} />}
      </View>
    </Card>
  );
}

export function PredefinedPlaceholder({ isLast }: { isLast?: boolean }) {
  return (
    <Card style={{ marginBottom: afterPredefined(isLast) }} contentStyle={layout.row}>
      <Skeleton width={107} height={144} style={styles.picture} />
      <View style={[layout.besidePicture, styles.bars]}>
        <Skeleton width="70%" height={20} />
        <Skeleton width="90%" height={30} />
        <Skeleton width="100%" height={15} />
        <View style={layout.footer}>
          <Skeleton width={80} height={30} />
          <Skeleton circle width={32} />
        </View>
      </View>
    </Card>
  );
}

const styles = sheet({
  bars: { gap: moderateScale(7) },
  underTop: { paddingTop: moderateScale(12) },
  picture: { margin: 6 },
});
