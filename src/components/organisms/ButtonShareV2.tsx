import type { TouchableOpacityProps } from 'react-native';
import { Icon } from '@/components/controls/Icon';
import { Text } from '@/components/controls/Text';
import { TouchableOpacity } from '@/components/controls/TouchableOpacity';
import { Color, METRICS, moderateScale, sheet } from '@/components/theme';

export function ButtonShareV2({ onPress }: Pick<TouchableOpacityProps, 'onPress'>) {
  return (
    <TouchableOpacity onPress={onPress} style={styles.pill}>
      <Icon name="kv-share-socmed" size={moderateScale(14)} color={Color.grey100} />
      <Text caption md color={Color.grey75} text="button.share" />
    </TouchableOpacity>
  );
}

const styles = sheet({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(2),
    paddingHorizontal: moderateScale(10),
    paddingVertical: METRICS.gutter.xxs,
    borderRadius: moderateScale(50),
    backgroundColor: Color.white,
    ...METRICS.shadow,
  },
});
