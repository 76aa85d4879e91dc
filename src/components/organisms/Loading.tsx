import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Image } from '@/components/controls/Image';
import { moderateScale, sheet, Theme } from '@/components/theme';

export function Loading({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View testID="Loading" accessible role="progressbar" aria-busy style={[styles.layer, style]}>
      <Image source="loading" style={styles.spinner} />
    </View>
  );
}

const styles = sheet({
  layer: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0.5,
    backgroundColor: Theme.dark,
  },
  spinner: { width: moderateScale(48), height: moderateScale(48) },
});
