import { View } from 'react-native';
import { FONTS, Image, METRICS, moderateScale, RuntimeText, sheet, type ContentIconKey } from '@/components';

type Props = {
  icon: ContentIconKey;
  /** Null reads "Your location". */
  place: string | null;
  isLarge?: boolean;
};

export function PlaceLine({ icon, place, isLarge }: Props) {
  const size = moderateScale(isLarge ? 18 : 14);
  return (
    <View style={styles.line}>
      <Image contentIcon source={icon} imgWidth={size} imgHeight={size} />
      <RuntimeText bold numberOfLines={1} translate={place === null} style={!isLarge && styles.small}>
        {place ?? 'lbo.section.locationPlaceholder'}
      </RuntimeText>
    </View>
  );
}

const styles = sheet({
  line: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: METRICS.gutter.xxxs },
  small: { fontSize: FONTS.size.XS },
});
